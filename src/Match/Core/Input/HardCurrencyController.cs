using Common.Core.Components.HardCurrency;

namespace Common.Core.Input;

public sealed class HardCurrencyController(IController hardCurrencyController) : IHardCurrencyController
{
    public void ApplyDelta(long delta) => hardCurrencyController.ApplyDelta(delta);
}
