namespace Common.Core.Input;

public interface IHardCurrencyController
{
    void ApplyDelta(long delta);
}
