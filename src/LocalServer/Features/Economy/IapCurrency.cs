using Common.GameplayProtocols.Player.IapCurrencyBuyer;
using QuarnMobile.Serialization;

namespace LocalServer.Features;

/// <summary>The store's payment for a product has been credited; its goods are granted later, for the key.</summary>
public sealed record Purchased(string iapKey);

/// <summary>What the store sells. Its sheet reads the same file.</summary>
[ContentFile("Products")]
public sealed record Products(Dictionary<string, Products.Product> products)
{
    public void Require(IEnumerable<string> iapKeys)
    {
        foreach (var iapKey in iapKeys)
            Content.Require(products.ContainsKey(iapKey), $"the store sells {iapKey}");
    }

    /// <param name="group">Of one group's products only one can be bought at a time.</param>
    public sealed record Product(string titleKey, decimal price, string? group = null);
}

/// <summary>Turns a payment into a key, exactly once. A key never expires; the feature that sells the product takes it as its price.</summary>
[StoredAs("Purchases")]
public sealed class IapCurrency(Products catalogue, Transactions transactions) : Feature<IapCurrency.State>, IServes<IServer>
{
    private const string TestStoreReceipt = "TestStoreReceipt";
    private const int MaxTransactionIdLength = 100;

    private IClient.IReceiver client => Push<IClient.IReceiver>();
    private Wire.IapCurrency.IClient.IReceiver keysClient => Push<Wire.IapCurrency.IClient.IReceiver>();

    public override void Fill(Snapshot snapshot)
    {
        snapshot.iapCurrency = new() { iapKeys = state.keys };
        snapshot.iapCurrencyBuyer = new()
        {
            iaps = catalogue.products.ToDictionary(
                product => product.Key,
                product => new ServerContext.Iap { googlePlayId = product.Key, appStoreId = product.Key, groupId = product.Value.group }),
            iapPurchasesTotalAmount5Sent = state.isTotalReported,
            iapPurchasesTotalRevenue = (float)state.revenue
        };
    }

    // There is no real store here whose receipts could be checked.
    public Response BuyWithGooglePlay(string googlePlayId, string transactionId, string currencyCode, float currencyAmount, string json, string signature) =>
        throw new ProcessingFailedException();

    public Response BuyWithAppStore(string appStoreId, string transactionId, string currencyCode, float currencyAmount, string base64RawReceipt) =>
        throw new ProcessingFailedException();

    public Response BuyWithTestStore(string? iapKey, string? transactionId, string? receipt)
    {
        if (receipt != TestStoreReceipt || transactionId is not { Length: > 0 and <= MaxTransactionIdLength }
            || iapKey == null || !catalogue.products.TryGetValue(iapKey, out var product))
            throw new ProcessingFailedException();
        var response = new Response { developmentEnvironment = true };
        if (transactions.FindBuyer(transactionId) is { } buyer)
            return buyer == account.publicId ? response : throw new ProcessedByAnotherPlayerException { response = response };

        transactions.Add(transactionId, account.publicId);
        response.isFirst = state.revenue == 0;
        state.keys.Add(iapKey);
        state.revenue += product.price;
        keysClient.AddIap(iapKey);
        Raise(new Purchased(iapKey));
        client.IapPurchasesRevenueChanged((float)state.revenue);
        return response;
    }

    public void IapPurchasesTotalAmountSent()
    {
        state.isTotalReported = true;
        client.IapPurchasesTotalAmountSent();
    }

    internal bool HasKey(string iapKey) => state.keys.Contains(iapKey);

    internal void SpendKey(string iapKey)
    {
        state.keys.Remove(iapKey);
        keysClient.RemoveIap(iapKey);
    }

    public sealed class State
    {
        public List<string> keys = [];
        public decimal revenue;
        public bool isTotalReported;
    }
}

/// <summary>Who each of the store's transactions was credited to.</summary>
public sealed class Transactions : Service
{
    private readonly Database _database;

    public Transactions(Server server)
    {
        _database = server.database;
        _database.Execute($"CREATE TABLE IF NOT EXISTS store_transactions (id TEXT PRIMARY KEY, buyer TEXT NOT NULL)");
    }

    public string? FindBuyer(string transactionId) => _database.Query<string>($"SELECT buyer FROM store_transactions WHERE id = {transactionId}").SingleOrDefault();

    public void Add(string transactionId, string publicId) => _database.Execute($"INSERT INTO store_transactions VALUES ({transactionId}, {publicId})");
}
