using Common.Rnd.Core.Components.CueCharge;

namespace Common.Rnd.Core.Input;

/// <param name="cueChargeController">By participant index.</param>
public sealed class CueChargeInputController(IController[] cueChargeController) : ICueChargeInputController
{
    public void ChargeUp(bool exchangeEnabled, int participantIndex) =>
        cueChargeController[participantIndex].ChargeUp(exchangeEnabled);

    public void SetAutoChargeUp(bool isAutoChargeUp, int participantIndex) =>
        cueChargeController[participantIndex].SetAutoChargeUp(isAutoChargeUp);
}

public interface ICueChargeInputController
{
    void ChargeUp(bool exchangeEnabled, int participantIndex);
    void SetAutoChargeUp(bool isAutoChargeUp, int participantIndex);
}
