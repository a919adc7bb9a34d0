/*
 * Keeps the latest prediction settings in one Context. Put swaps the whole object, so a reader
 * that kept the earlier one doesn't see the new settings.
 */
using Common.Core.Configuration.Predict;
using QuarnMobile.MathHelpers;

namespace Common.Core.Components.Predict.CueContext;

public class Context
{
    public PredictConfig predictConfig = null!;
    public Range<float> accuracyPredictLengthRange = null!;
    public Range<float> bouncePredictLengthRange = null!;
    public float predictAfterHitDelay;
}

public interface IModel
{
    Context context { get; }
}

public interface IController
{
    void Put(Context context);
}

public sealed class Component : IModel, IController
{
    /// <summary>
    /// Null until the first Put, despite the non-nullable type.
    /// </summary>
    public Context context { get; private set; } = null!;

    public void Put(Context context) => this.context = context;
}
