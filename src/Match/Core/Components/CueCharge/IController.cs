/*
 * Commands for refilling a cue, spending charge and choosing automatic recharge.
 */
namespace Common.Core.Components.CueCharge;

public interface IController
{
    void ChargeUp();
    void SetAutoChargeUp(bool isAutoChargeUp);
    void ConsumeCharge();
}
