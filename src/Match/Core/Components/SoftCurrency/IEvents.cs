/*
 * Signals a change without saying what it was; handlers have to read the model.
 */
namespace Common.Core.Components.SoftCurrency;

public interface IEvents
{
    event Action? onChanged;
}
