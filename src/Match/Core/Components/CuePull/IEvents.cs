/*
 * Signals a new pull; handlers read the values from the model.
 */
namespace Common.Core.Components.CuePull;

public interface IEvents
{
    event Action? onCuePullChanged;
}
