namespace Common.GameplayProtocols.Player.Prices;

public sealed class IapClientPrice : IClientPrice
{
    /// <summary>What the store calls the product is told by the player's list of purchases.</summary>
    public required string iapKey;
}
