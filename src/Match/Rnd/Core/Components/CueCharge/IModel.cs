namespace Common.Rnd.Core.Components.CueCharge;

/// <summary>All other members need a cue that is chargeable.</summary>
public interface IModel
{
    bool isChargeable { get; }
    bool hasCharge { get; }
    int currentChargeValue { get; }
    int maxChargeValue { get; }
    long softCurrencyPriceAmount { get; }
    bool autoChargeEnabled { get; }
}
