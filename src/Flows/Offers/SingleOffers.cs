using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Ui.Offers;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Shop;
using Cards = Client.Ui.Offers;

namespace Client.Scenarios.Offers;

public sealed class StarterPack(LobbyMainFlowScenariosContext context) : PopUpOffer(context, context.scenariosContext.shopViewModel.starterPackViewModel.GetOfferKey())
{
    public override bool isAvailable => player.starterPackModel.isActive || player.starterPackModel.isFirstWatch;
    public override string showKey => player.starterPackModel.showKey;

    protected override StarterPackOfferView view => shop.starterPackViewModel.GetView();

    public override ISlotFiller GenerateSlotFiller()
    {
        var pack = view;
        return SlotFiller.Create(OfferLooks.Load<Cards.StarterPack.OfferCardWidget>(key), new Cards.StarterPack.OfferCardWidget.Context(
            CreateTerms(), pack.assistantEnergyCount, pack.coreParametersBoostersCount,
            pack.spinWheelTicketsCount, pack.spinWheelPremiumTicketsCount, pack.hardCurrencyAmount));
    }

    public override string GetIapKey(string entryKey) => player.starterPackModel.iapKey;

    public override IEnumerator ApplyProcess(string entryKey, string iapKey, string? clientActionId) => Reveal(player.starterPackController.ApplyGoods(clientActionId));

    protected override BaseGoodView[] GetGoodViews(string entryKey) => shop.starterPackViewModel.GetGoodViews();

    protected override void SetWatched() => player.starterPackController.SetWatched();
}

public abstract class AmountOffer(LobbyMainFlowScenariosContext context, string offerKey) : PopUpOffer(context, offerKey)
{
    protected abstract override AmountOfferView view { get; }

    public override ISlotFiller GenerateSlotFiller() =>
        SlotFiller.Create(OfferLooks.Load<AmountOfferCardWidget>(key), new AmountOfferCardWidget.Context(CreateTerms(), view.amountText, view.profitText));
}

public sealed class HardOffer(LobbyMainFlowScenariosContext context) : AmountOffer(context, context.scenariosContext.shopViewModel.hardOfferViewModel.GetOfferKey())
{
    public override bool isAvailable => player.hardOfferModel.isActive || player.hardOfferModel.isFirstWatch;
    public override string showKey => player.hardOfferModel.showKey;

    protected override AmountOfferView view => shop.hardOfferViewModel.GetView();

    public override string GetIapKey(string entryKey) => player.hardOfferModel.iapKey;

    public override IEnumerator ApplyProcess(string entryKey, string iapKey, string? clientActionId) =>
        new AwaitAndApplyGoodScenario(lobby).Process(player.hardOfferController.ApplyReward(iapKey, clientActionId));

    protected override BaseGoodView[] GetGoodViews(string entryKey) => shop.hardOfferViewModel.GetGoodViews();

    protected override void SetWatched() => player.hardOfferController.SetWatched();
}

public sealed class BankruptcyOffer(LobbyMainFlowScenariosContext context)
    : AmountOffer(context, context.scenariosContext.shopViewModel.bankruptcyOfferViewModel.GetOfferKey())
{
    public override bool isAvailable => player.bankruptcyOfferModel.isActive || player.bankruptcyOfferModel.needShow;
    public override string showKey => player.bankruptcyOfferModel.showKey;

    protected override AmountOfferView view => shop.bankruptcyOfferViewModel.GetView();

    public override string GetIapKey(string entryKey) => player.bankruptcyOfferModel.iapKey;

    public override IEnumerator ApplyProcess(string entryKey, string iapKey, string? clientActionId) =>
        Reveal(player.bankruptcyOfferController.ApplyGoods(iapKey, clientActionId));

    protected override BaseGoodView[] GetGoodViews(string entryKey) => shop.bankruptcyOfferViewModel.GetGoodViews();

    protected override void SetWatched() => player.bankruptcyOfferController.SetShown();
}
