/*
 * Forwards a signed soft currency change to the component, with no check here.
 */
using Common.Core.Components.SoftCurrency;

namespace Common.Core.Input;

public sealed class SoftCurrencyController(IController softCurrencyController) : ISoftCurrencyController
{
    public void ApplyDelta(long delta) => softCurrencyController.ApplyDelta(delta);
}
