namespace Common.Core.Input;

public interface ICueChargeInputController
{
    void ChargeUp();
    void SetAutoChargeUp(bool isAutoChargeUp);
    void ConsumeCharge();
}
