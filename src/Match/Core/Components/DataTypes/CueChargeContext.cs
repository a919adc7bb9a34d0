/*
 * Plain mutable fields carry a cue's charge and its recharge settings; nothing is computed here.
 */
namespace Common.Core.Components.DataTypes;

public class CueChargeContext
{
    public int currentValue;
    public int maxValue;

    /// <summary>Of one full recharge.</summary>
    public long softCurrencyPriceAmount;
    public bool autoChargeEnabled;
}
