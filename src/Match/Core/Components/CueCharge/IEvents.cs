/*
 * Separate signals for the charge amount and for the automatic recharge setting.
 */
namespace Common.Core.Components.CueCharge;

public interface IEvents
{
    event Action? onChargeValueChanged;
    event Action? onAutoChargeUpChanged;
}
