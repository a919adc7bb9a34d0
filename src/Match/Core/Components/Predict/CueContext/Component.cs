/*
 * Holds the last Context passed to Put, and null before that.
 */
namespace Common.Core.Components.Predict.CueContext;

public sealed class Component : IModel, IController
{
    public Context context { get; private set; } = null!;

    public void Put(Context context) => this.context = context;
}
