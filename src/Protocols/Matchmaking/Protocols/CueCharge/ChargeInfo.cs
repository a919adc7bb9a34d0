/*
 * Holds the cue's charge, its limit and the refill price.
 */
namespace Common.Matchmaking.Protocols.CueCharge;

public sealed class ChargeInfo
{
    public int currentValue;
    public int maxValue;
    public long softCurrencyPriceAmount;
    public bool autoChargeEnabled;
}
