using Common.Core.Components.CueCharge;

namespace Common.Core.Input;

public sealed class CueChargeInputController(
    IController cueChargeController, Components.CueChargeUpToShow.IController cueChargeUpToShowController) : ICueChargeInputController
{
    public void ChargeUp()
    {
        cueChargeController.ChargeUp();
        cueChargeUpToShowController.Set(true);
    }

    public void SetAutoChargeUp(bool isAutoChargeUp) => cueChargeController.SetAutoChargeUp(isAutoChargeUp);

    public void ConsumeCharge() => cueChargeController.ConsumeCharge();
}
