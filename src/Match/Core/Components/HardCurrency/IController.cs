/*
 * Changes the balance by a signed delta, not to a total.
 */
namespace Common.Core.Components.HardCurrency;

public interface IController
{
    void ApplyDelta(long delta);
}
