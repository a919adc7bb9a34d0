/*
 * A price in soft currency, the only kind that ClubMatchConfig accepts.
 */
namespace Common.GameplayProtocols.Player.Prices;

public sealed class SoftCurrencyClientPrice : ICurrencyClientPrice
{
    public long amount;
}
