/*
 * Contract for changing the soft currency by a signed amount.
 */
namespace Common.Core.Input;

public interface ISoftCurrencyController
{
    void ApplyDelta(long delta);
}
