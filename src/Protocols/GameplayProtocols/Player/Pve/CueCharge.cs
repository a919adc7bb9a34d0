namespace Common.GameplayProtocols.Player.Pve.CueCharge;

public sealed class ServerContext
{
    /// <summary>None for a cue that never runs out.</summary>
    public ChargeInfo? chargeInfo;
}

public sealed class ChargeInfo
{
    public int currentValue;
    public int maxValue;
    public long softCurrencyPriceAmount;
    public bool autoChargeEnabled;
}
