namespace Common.GameplayProtocols.Player.Prices;

public interface IClientPrice;

public interface ICurrencyClientPrice : IClientPrice;

public sealed class HardCurrencyClientPrice : ICurrencyClientPrice
{
    public long amount;
}

public sealed class IapClientPrice : IClientPrice
{
    /// <summary>What the store calls the product is told by the player's list of purchases.</summary>
    public required string iapKey;
}

public sealed class SoftCurrencyClientPrice : ICurrencyClientPrice
{
    public long amount;
}
