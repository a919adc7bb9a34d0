/*
 * Signals a balance change without the amount, which listeners must read.
 */
namespace Common.Core.Components.HardCurrency;

public interface IEvents
{
    event Action? onChanged;
}
