/*
 * Groups the prediction settings; the fields marked null! start as null, so the creator must fill
 * them.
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
