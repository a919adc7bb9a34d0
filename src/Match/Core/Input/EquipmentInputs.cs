using Common.DataTypes;

namespace Common.Core.Input;

public interface ISelectedCueController
{
    void RefreshCueSpecificationContext(float rawForce, CueLevelSpecification cueLevelSpecification, CuePredictParameters cuePredictParameters);
}

public sealed class SelectedCueController(Components.SelectedCue.IController selectedCueController) : ISelectedCueController
{
    public void RefreshCueSpecificationContext(float rawForce, CueLevelSpecification cueLevelSpecification, CuePredictParameters cuePredictParameters) =>
        selectedCueController.RefreshCueSpecificationContext(rawForce, cueLevelSpecification, cuePredictParameters);
}

public interface ICueChargeInputController
{
    void ChargeUp();
    void SetAutoChargeUp(bool isAutoChargeUp);
    void ConsumeCharge();
}

public sealed class CueChargeInputController(
    Components.CueCharge.IController cueChargeController, Components.CueChargeUpToShow.IController cueChargeUpToShowController) : ICueChargeInputController
{
    public void ChargeUp()
    {
        cueChargeController.ChargeUp();
        cueChargeUpToShowController.Set(true);
    }

    public void SetAutoChargeUp(bool isAutoChargeUp) => cueChargeController.SetAutoChargeUp(isAutoChargeUp);

    public void ConsumeCharge() => cueChargeController.ConsumeCharge();
}

public interface ICoreParametersBoosterController
{
    void SetEffectActive(string effectKey, bool isActive);
}

public sealed class CoreParametersBoosterController(Components.CoreParametersBooster.IController boosterController) : ICoreParametersBoosterController
{
    public void SetEffectActive(string effectKey, bool isActive) => boosterController.SetEffectActive(effectKey, isActive);
}

public interface ISoftCurrencyController
{
    void ApplyDelta(long delta);
}

public sealed class SoftCurrencyController(Components.SoftCurrency.IController softCurrencyController) : ISoftCurrencyController
{
    public void ApplyDelta(long delta) => softCurrencyController.ApplyDelta(delta);
}

public interface IHardCurrencyController
{
    void ApplyDelta(long delta);
}

public sealed class HardCurrencyController(Components.HardCurrency.IController hardCurrencyController) : IHardCurrencyController
{
    public void ApplyDelta(long delta) => hardCurrencyController.ApplyDelta(delta);
}
