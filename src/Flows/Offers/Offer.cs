using System.Collections;
using Client.Player;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.IapBuy;
using Client.Scenarios.Shop.Offers.Info;
using Client.Ui;
using Client.Ui.Offers;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Shop;
using Common.GameplayProtocols.Player.Goods;
using Common.Localization;
using Common.Scenarios.Result;
using Common.Ui.Widgets.Prices;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation;

namespace Client.Scenarios.Offers;

/// <summary>One offer as the flows see it. Each kind says what differs; showing and selling are the same for all.</summary>
public abstract class Offer(LobbyMainFlowScenariosContext lobby, string key)
{
    public LobbyMainFlowScenariosContext lobby { get; } = lobby;
    public string key { get; } = key;

    /// <summary>It runs, or waits to be seen. Without that only a key that has been paid can be applied.</summary>
    public virtual bool isAvailable => shop.offersViewModel.activeKeys.Contains(key);

    /// <summary>By which the server's reminder names it.</summary>
    public virtual string showKey => key;

    protected IPlayer player => lobby.player;
    protected ViewModels.Shop.ViewModel shop => lobby.scenariosContext.shopViewModel;

    public static IEnumerable<Offer> GetActive(LobbyMainFlowScenariosContext lobby) =>
        lobby.scenariosContext.shopViewModel.offersViewModel.activeKeys.Select(key => Get(lobby, key));

    /// <param name="activeKey">Of an offer that runs.</param>
    public static Offer Get(LobbyMainFlowScenariosContext lobby, string activeKey) => activeKey switch
    {
        OfferLooks.BankruptcyOffer => new BankruptcyOffer(lobby),
        OfferLooks.HardOffer => new HardOffer(lobby),
        OfferLooks.StarterPack => new StarterPack(lobby),
        _ when lobby.player.progressionOffersModel.GetActiveOfferKeys().Contains(activeKey) => new ProgressionOffer(lobby, activeKey),
        _ when lobby.player.coreParametersBoostersOfferModel.activeKeys.Contains(activeKey) => new CoreParametersBoostersOffer(lobby, activeKey),
        _ when lobby.player.timeOffersModel.activeKeys.Contains(activeKey) => new TimeOffer(lobby, activeKey),
        _ => throw new Exception("Offer not found") { Data = { ["OfferKey"] = activeKey } },
    };

    public abstract ISlotFiller GenerateSlotFiller();

    /// <param name="entryKey">Of the bundle or the item, for a kind that has several.</param>
    public abstract string GetIapKey(string entryKey);

    /// <summary>Spends a paid key on the goods, and reveals them.</summary>
    public abstract IEnumerator ApplyProcess(string entryKey, string iapKey, string? clientActionId);

    /// <summary>Opens its pop-up.</summary>
    /// <param name="source">Where the player came from, for the analytics.</param>
    public abstract IEnumerator ShowProcess(string source);

    public IEnumerator FirstWatchProcess() => ShowProcess(PurchaseSources.FirstWatchMenu);

    public IEnumerator PurchaseProcess(string entryKey, string source)
    {
        var iapKey = GetIapKey(entryKey);
        yield return new IapCurrencyBuyScenario(lobby).Process(iapKey, source, clientActionId => ApplyProcess(entryKey, iapKey, clientActionId));
    }

    /// <summary>For a key that was paid earlier.</summary>
    public IEnumerator DeferredProcess(string iapKey, string entryKey = "") =>
        new DeferredIapProcessedScenario(lobby).Process(() => ApplyProcess(entryKey, iapKey, clientActionId: null));

    public IEnumerator InfoProcess(string entryKey, ScenarioResult<GoodsInfoScenario.IResult> result) =>
        new GoodsInfoScenario(lobby).Process(CreateInfo(entryKey), result);

    protected abstract GoodsInfoScenario.Context CreateInfo(string entryKey);

    protected IEnumerator Reveal(IAsyncOperation<IAppliedGood[]> request) => new AwaitAndApplyGoodScenario(lobby).Process(request);
}

/// <summary>An offer whose pop-up closes after any attempt to buy.</summary>
public abstract class PopUpOffer(LobbyMainFlowScenariosContext lobby, string key) : Offer(lobby, key)
{
    protected abstract BaseOfferView view { get; }

    public override IEnumerator ShowProcess(string source) => new OfferMenuScenario<OfferMenu, OfferMenu.Context>(this, source, CreateMenuContext)
    {
        closesAfterPurchase = true,
        onShown = source == PurchaseSources.FirstWatchMenu ? SetWatched : null,
    }.Process();

    protected virtual OfferMenu.Context CreateMenuContext() => new(Texts.Get(view.titleLocalizationKey), GenerateSlotFiller());

    protected override GoodsInfoScenario.Context CreateInfo(string entryKey) =>
        new(view.titleLocalizationKey, new("GetGoodsTitle", GetGoodViews(entryKey)), new("OfferRulesTitle", Texts.Get(view.infoRulesLocalizationKey)));

    protected abstract BaseGoodView[] GetGoodViews(string entryKey);

    protected abstract void SetWatched();

    protected CountdownTimerContext CreateCountdown() => new() { timeLeftProvider = lobby.scenariosContext.timerDataModel.CountDownTo(view.expirationUtc) };

    protected IIapPriceTextProvider GetPrice(string entryKey) => lobby.scenariosContext.iapPriceViewModel.GetPriceTextProvider(GetIapKey(entryKey));

    protected OfferTerms CreateTerms() => new(CreateCountdown(), GetPrice(""), player.firstIapGiftModel.isToBeEarned);
}
