/*
 * Gives the game one interface to the static PurchasesManager, which does the purchase work.
 * Initialize creates that manager, real or test, unless one exists; until then the members that
 * use it throw. Prices, purchases and confirmations pass straight through by iapKey. Receipts are
 * taken from the pending item or a fixed text and go through HandOut, which can scramble them.
 */
using System.Globalization;
using Quarn;
using QuarnMobile.PlatformOrvex;

namespace Client.Services.IapStore;

public interface IIapStore
{
    /// <summary>None until the store has answered.</summary>
    IInitializationResult? initializationResult { get; }

    /// <summary>Comes before all else. After a restart the store is there already, with its pending purchases.</summary>
    void Initialize(PurchaseStoreItem[] storeItems);

    PurchasePendingItem? GetFirstPendingIapForConfirmation(DateTime utcNow);
    void SuppressPendingIapForConfirmation(string iapKey, DateTime finishUtc);
    void ConfirmPendingPurchase(string iapKey);
    string GetFormattedPriceForIap(string iapKey);
    string GetAsciiPriceForIap(string iapKey);
    bool HasIap(string iapKey);
    PurchaseRequest Purchase(string iapKey);
    bool IsIapPurchaseRequested(string iapKey);
    string GetGooglePlayJsonReceipt(GooglePlayPurchasePendingItem item);
    string GetAppStoreBase64RawReceipt(AppStorePurchasePendingItem item);
    string GetTestStoreReceipt(TestStorePurchasePendingItem item);
    float GetPriceValueForIap(string iapKey);
}

public sealed class Config
{
    /// <summary>Stands in for the platform's store when present.</summary>
    public TestStore? testStore;

    /// <summary>Scrambles every receipt, to try the server's refusal.</summary>
    public bool corruptIapReceipt;

    /// <summary>
    /// Both delays are read when Initialize creates the test manager, so later changes have no
    /// effect on it.
    /// </summary>
    public sealed class TestStore
    {
        public TimeSpan storeResponseDelay;
        public TimeSpan deferredDelay;
    }
}

/// <summary>Purchases for real money, in the game's terms.</summary>
public sealed class IapStore(Config config, IPurchasing purchasing, Preferences preferences) : IIapStore
{
    public IInitializationResult? initializationResult => manager.initializationResult;

    /// <summary>
    /// Looked up on each use, since the instance is static and may outlive this object.
    /// </summary>
    private static PurchasesManager manager => PurchasesManager.instance ?? throw new InvalidOperationException("The store has not been initialized");

    public void Initialize(PurchaseStoreItem[] storeItems)
    {
        // An existing manager is kept, and the storeItems and config of this call are then
        // ignored.
        if (PurchasesManager.instance != null)
            return;
        // The test manager gets no storeItems, and the real one gets no preferences.
        if (config.testStore is { } testStore)
            PurchasesManager.CreateTest(preferences, testStore.storeResponseDelay, testStore.deferredDelay);
        else
            PurchasesManager.CreateReal(purchasing, storeItems);
    }

    public PurchasePendingItem? GetFirstPendingIapForConfirmation(DateTime utcNow) => manager.GetFirstPendingItemForConfirmation(utcNow);

    public void SuppressPendingIapForConfirmation(string iapKey, DateTime finishUtc) => manager.SuppressPendingPurchaseForConfirmation(iapKey, finishUtc);

    public void ConfirmPendingPurchase(string iapKey) => manager.ConfirmPendingPurchase(iapKey);

    public string GetFormattedPriceForIap(string iapKey) => manager.GetFormattedPriceForItem(iapKey);

    /// <summary>
    /// The number and the currency code with a space between: 4.99 and USD give "4.99 USD". The
    /// invariant culture keeps the decimal point where the player's language would write a comma.
    /// </summary>
    public string GetAsciiPriceForIap(string iapKey) =>
        string.Create(CultureInfo.InvariantCulture, $"{GetPriceValueForIap(iapKey)} {GetCurrencyCodeForIap(iapKey)}");

    public float GetPriceValueForIap(string iapKey) => manager.GetPriceValueForItem(iapKey);

    public string GetCurrencyCodeForIap(string iapKey) => manager.GetCurrencyCodeForItem(iapKey);

    public bool HasIap(string iapKey) => manager.HasItem(iapKey);

    public PurchaseRequest Purchase(string iapKey) => manager.Purchase(iapKey);

    public bool IsIapPurchaseRequested(string iapKey) => manager.IsItemPurchaseRequested(iapKey);

    public string GetGooglePlayJsonReceipt(GooglePlayPurchasePendingItem item) => HandOut(item.json);

    public string GetAppStoreBase64RawReceipt(AppStorePurchasePendingItem item) => HandOut(item.base64RawReceipt);

    /// <summary>
    /// The item is not read: test purchases share one receipt text.
    /// </summary>
    public string GetTestStoreReceipt(TestStorePurchasePendingItem item) => HandOut("TestStoreReceipt");

    /// <summary>
    /// The setting is read at each call, so a change works from the next receipt on.
    /// </summary>
    private string HandOut(string receipt) => config.corruptIapReceipt ? CorruptData(receipt) : receipt;

    /// <summary>
    /// The same characters in a shuffled order, so the length stays as it was.
    /// </summary>
    private static string CorruptData(string text) => new([.. text.Shuffle()]);
}
