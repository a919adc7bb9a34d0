namespace Common.Core.Components.CueCharge;

/// <summary>A cue that isn't chargeable never runs empty; the last four members need one that is.</summary>
public interface IModel
{
    bool isChargeable { get; }
    bool hasCharge { get; }
    bool fullCharge { get; }
    int currentChargeValue { get; }
    int maxChargeValue { get; }
    long softCurrencyPriceAmount { get; }
    bool autoChargeEnabled { get; }
}
