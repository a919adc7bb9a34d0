/*
 * Takes a signed change to the amount, not a new total.
 */
namespace Common.Core.Components.SoftCurrency;

public interface IController
{
    void ApplyDelta(long delta);
}
