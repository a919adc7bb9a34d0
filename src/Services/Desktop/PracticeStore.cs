/*
 * Plays the part of an in-app store: it offers the products of the "Products" resource, asks the
 * player on a PurchaseSheet and reports the outcome to the listener. Initialize must come first,
 * as it sets the listener and the offers that the other methods use. A purchase is stored as an
 * open transaction before it is delivered, and ConfirmPendingPurchase removes it. Whatever is
 * still open at the next Initialize is delivered again under its old transaction id.
 */
using System.Text.Json;
using Art.Theme;
using Common.Localization;
using Orvex;
using Quarn;
using QuarnMobile.FileSystemDriver.OrvexResources;
using QuarnMobile.Storage;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Desktop;

/// <summary>A store that charges nothing. Like a real one it keeps each purchase, over any kill, until the game confirms it.</summary>
internal sealed class PracticeStore(Sheets sheets, Storage storage) : IPurchasing, IStoreController
{
    private const string Receipt = $$"""{"Store": "{{StoreNames.Fake}}", "Payload": ""}""";
    /// <summary>
    /// Product id to transaction id, so a product has at most one open transaction.
    /// </summary>
    private static readonly Value<Dictionary<string, string>> _openTransactions = new("openTransactions");
    private static readonly JsonSerializerOptions _json = new() { ReadCommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    private Dictionary<string, Offer> _offers = [];
    private string[] _soldIds = [];
    private IStoreListener _listener = null!;

    public string activeStore => StoreNames.Fake;

    /// <summary>The store outlives a restart of the game, after which the prices may be read in another language.</summary>
    public IReadOnlyList<Product> products => Array.ConvertAll(_soldIds, Describe);

    public void Initialize(IStoreListener listener, IReadOnlyList<ProductDefinition> definitions)
    {
        _listener = listener;
        _offers = JsonSerializer.Deserialize<Catalogue>(new FileSystemDriver().LoadText("Products"), _json)!.products;
        // A defined product without an offer in the resource is left out, and so never shows up in
        // products.
        _soldIds = [.. definitions.Select(definition => definition.id).Where(_offers.ContainsKey)];
        // The listener gets the controller before any old purchase, so that it can confirm one
        // while handling it. The loop below runs over the array of products, not over the open
        // transactions that a confirmation changes.
        listener.OnInitialized(this);
        var open = storage.Read(_openTransactions, []);
        foreach (var product in products.Where(product => open.ContainsKey(product.id)))
            Deliver(product, open[product.id]);
    }

    /// <summary>
    /// The product must have an offer, or the lookup of its title throws.
    /// </summary>
    public void InitiatePurchase(Product product)
    {
        var sheet = sheets.Show<PurchaseSheet>();
        sheet.Offer(_offers[product.id].titleKey, product.localizedPriceString);
        sheet.onAnswered = buys =>
        {
            if (buys)
                Complete(product);
            else
                _listener.OnPurchaseFailed(product, PurchaseFailureReason.UserCancelled);
        };
    }

    public void ConfirmPendingPurchase(Product product) => ChangeOpenTransactions(open => open.Remove(product.id));

    private Product Describe(string id)
    {
        // A price of 4.99 gives 499 cents, shown as 4 and "99"; 2.05 gives 2 and "05". The price
        // is a decimal, so 4.99 * 100 is exactly 499 and the cast loses nothing.
        var cents = (int)(_offers[id].price * 100);
        return new(id, id, _offers[id].price, Texts.Get("PurchaseSheetPrice", cents / 100, $"{cents % 100:00}"), "EUR");
    }

    private void Complete(Product product)
    {
        var transactionId = Guid.NewGuid().ToString();
        // Stored before delivery: if the game is killed in between, Initialize finds the
        // transaction and delivers it.
        ChangeOpenTransactions(open => open[product.id] = transactionId);
        Deliver(product, transactionId);
    }

    private void Deliver(Product product, string transactionId) =>
        _listener.ProcessPurchase(product with { receipt = Receipt, transactionId = transactionId });

    /// <summary>
    /// Reads, changes and writes the whole dictionary, so each change is handed to the storage at
    /// once.
    /// </summary>
    private void ChangeOpenTransactions(Action<Dictionary<string, string>> change)
    {
        var open = storage.Read(_openTransactions, []);
        change(open);
        storage.Write(_openTransactions, open);
    }

    /// <summary>
    /// The property names here and in Offer must match the JSON exactly, since the serializer minds
    /// upper and lower case by default.
    /// </summary>
    private sealed record Catalogue(Dictionary<string, Offer> products);

    private sealed record Offer(string titleKey, decimal price);
}

[Original("Sheets/PurchaseSheet")]
public sealed class PurchaseSheet : QuestionSheet, IExample
{
    private Text _product = null!;
    private Text _price = null!;

    /// <summary>
    /// The title is a text key to look up, while the price comes ready to show.
    /// </summary>
    public void Offer(string titleKey, string price) => (_product.text, _price.text) = (Texts.Get(titleKey), price);

    public void ShowExample() => Offer("ProductPremiumTicket", "€2.00");

    protected override Node Build() => Frame(
        Palette.fern, "shop", "PurchaseSheetTitle",
        ListRow(Text("", Strong).Flex().As(out _product), Text("", CardNumber).As(out _price)).Flex(),
        Column(Text("PurchaseSheetFree", Heading).Style(Gain), Text("PurchaseSheetText", Body)).Spacing(Space.Small).Align(Anchor.Left),
        Buttons(Answer(false, Button(Quiet, "SheetCancel")).Style(Closes), Answer(true, Button(Pay, "PurchaseSheetBuy"))));
}
