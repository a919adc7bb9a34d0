namespace Common.Rnd.Core.Input;

public interface ICueChargeInputController
{
    void ChargeUp(bool exchangeEnabled, int participantIndex);
    void SetAutoChargeUp(bool isAutoChargeUp, int participantIndex);
}
