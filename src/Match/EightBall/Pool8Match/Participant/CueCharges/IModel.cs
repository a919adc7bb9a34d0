namespace Common.Core.Pool8Match.Participant.CueCharges;

public interface IModel
{
    /// <summary>All other members need a cue that can run empty.</summary>
    bool IsConsumableCharge();

    int GetCurrentChargesCount();

    int GetMaxChargesCount();

    bool IsAutoChargeUp();

    long GetChargeUpSoftCurrencyPrice();

    /// <summary>Empty, affordable, and the participant wants it.</summary>
    bool CanAutoChargeUp();
}
