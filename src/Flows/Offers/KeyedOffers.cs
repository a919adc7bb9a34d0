using System.Collections;
using Client.Scenarios.Shop.Offers.Info;
using Client.Ui;
using Client.Ui.Offers;
using Client.Ui.Offers.CoreParametersBoostersOffer;
using Client.Ui.Offers.OffersConstructor;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Shop;
using Common.Localization;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation.Extensions;
using CueCard = Client.Ui.Offers.ProgressionOffer.OfferCardWidget;

namespace Client.Scenarios.Offers;

public sealed class ProgressionOffer(LobbyMainFlowScenariosContext context, string offerKey) : PopUpOffer(context, offerKey)
{
    protected override ProgressionOfferView view => shop.progressionOffersViewModel.GetProgressionOfferView(key);

    public override ISlotFiller GenerateSlotFiller()
    {
        var offer = view;
        var isCueChargeUnlimited = !player.cueChargesModel.IsCueChargeConsumable(offer.cueReward.cue.cueKey);
        return SlotFiller.Create(
            OfferLooks.Load<CueCard>(key, "ProgressionOfferCardWidget"),
            new CueCard.Context(CreateTerms(), offer.cueReward, offer.additionalRewards, isCueChargeUnlimited));
    }

    public override string GetIapKey(string entryKey) => player.progressionOffersModel.GetOfferIapKey(key);

    public override IEnumerator ApplyProcess(string entryKey, string iapKey, string? clientActionId) =>
        Reveal(player.progressionOffersController.ApplyGoods(key, clientActionId));

    protected override BaseGoodView[] GetGoodViews(string entryKey) => [view.cueReward, .. view.additionalRewards];

    protected override void SetWatched() => player.progressionOffersController.SetWatched(key);
}

public sealed class CoreParametersBoostersOffer(LobbyMainFlowScenariosContext context, string offerKey) : PopUpOffer(context, offerKey)
{
    protected override CoreParametersBoostersOfferView view => shop.coreParametersBoostersOffersViewModel.GetOfferView(key);

    public override ISlotFiller GenerateSlotFiller() => CreateFiller(CreateCountdown());

    public override string GetIapKey(string entryKey) => player.coreParametersBoostersOfferModel.GetActiveOfferBundleIapClientPrice(key, entryKey).iapKey;

    public override IEnumerator ApplyProcess(string entryKey, string iapKey, string? clientActionId) =>
        Reveal(player.coreParametersBoostersOfferController.ApplyOfferBundle(key, entryKey, clientActionId));

    protected override OfferMenu.Context CreateMenuContext() => new("", CreateFiller(countdown: null));

    protected override BaseGoodView[] GetGoodViews(string entryKey)
    {
        var bundle = view.bundles[entryKey];
        return bundle.lootBoxGoodView is { } box ? [bundle.primeGoodView, box] : [bundle.primeGoodView];
    }

    protected override void SetWatched() => player.coreParametersBoostersOfferController.SetWatched(key);

    private ISlotFiller CreateFiller(CountdownTimerContext? countdown)
    {
        var bundles = view.bundles.Select(bundle => new BundleWidget.Context(
            bundle.Key, Texts.Get(bundle.Value.titleLocalizationKey), GetPrice(bundle.Key), bundle.Value.primeGoodView, bundle.Value.lootBoxGoodView,
            BuffsWidget.GetStates(bundle.Value.primeGoodView, isExtra: false), BuffsWidget.GetStates(bundle.Value.primeGoodView, isExtra: true)));
        return SlotFiller.Create(OfferLooks.Load<OfferCardWidget>(key), new OfferCardWidget.Context([.. bundles], countdown, player.firstIapGiftModel.isToBeEarned));
    }
}

public sealed class TimeOffer(LobbyMainFlowScenariosContext context, string offerKey) : Offer(context, offerKey)
{
    public override ISlotFiller GenerateSlotFiller() => SlotFiller.Create(OfferLooks.Load<TimeOfferWidget>(key), shop.timeOffersViewModel.GetOfferWidgetShopContext(key));

    public override string GetIapKey(string entryKey) => player.timeOffersModel.GetActiveOfferItemIapClientPrice(key, entryKey).iapKey;

    public override IEnumerator ApplyProcess(string entryKey, string iapKey, string? clientActionId) =>
        Reveal(player.timeOffersController.ConsumeOfferItem(key, entryKey, clientActionId));

    /// <summary>Counts as seen whenever it comes unasked.</summary>
    public override IEnumerator ShowProcess(string source)
    {
        var watching = source == PurchaseSources.LobbyPromotion ? null : player.timeOffersController.SetWatched(key);
        yield return new OfferMenuScenario<OfferConstructorMenu, OfferConstructorMenu.Context>(
            this, source, () => shop.timeOffersViewModel.GetOfferConstructorMenuContext(key)).Process();
        if (watching != null)
            yield return watching.WaitFinishedProcess();
    }

    protected override GoodsInfoScenario.Context CreateInfo(string entryKey)
    {
        var item = shop.timeOffersViewModel.GetView(key, entryKey);
        return new(
            item.goodsInfo.goodsInfoTitleLocalizationKey, new(item.goodsInfo.goodsInfoDescriptionLocalizationKey, item.goodViews),
            new(item.goodsInfo.goodsInfoRulesTitleLocalizationKey, Texts.Get(item.goodsInfo.goodsInfoRulesDescriptionLocalizationKey)));
    }
}
