/*
 * Takes a whole new Context in place of the current one.
 */
namespace Common.Core.Components.Predict.CueContext;

public interface IController
{
    void Put(Context context);
}
