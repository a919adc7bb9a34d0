/*
 * Gives the current Context, which can't be replaced through this interface.
 */
namespace Common.Core.Components.Predict.CueContext;

public interface IModel
{
    Context context { get; }
}
