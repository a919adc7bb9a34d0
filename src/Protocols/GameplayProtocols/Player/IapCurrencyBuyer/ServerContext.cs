namespace Common.GameplayProtocols.Player.IapCurrencyBuyer;

public sealed class ServerContext
{
    /// <summary>What the client may sell, by the key of the purchase.</summary>
    public required Dictionary<string, Iap> iaps;

    /// <summary>Analytics has been told that the player has spent 5.</summary>
    public bool iapPurchasesTotalAmount5Sent;

    public float iapPurchasesTotalRevenue;

    public sealed class Iap
    {
        public required string googlePlayId;
        public required string appStoreId;

        /// <summary>Of purchases with one group only one runs at a time.</summary>
        public string? groupId;
    }
}
