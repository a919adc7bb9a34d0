using Client.Player;
using Client.PlayerEventActions.Repository;
using QuarnMobile.Monitoring.Log;

namespace Client.PlayerEventActions.Actions.IapCurrencySpender;

/// <summary>A product is paid, and its goods have not been taken.</summary>
public abstract record IapAction(string iapKey) : IAction;

public sealed record BuyHardCurrencyAction(string iapKey, int itemIndex) : IapAction(iapKey);

public sealed record BuyPremiumSpinWheelTicketAction(string iapKey) : IapAction(iapKey);

public sealed record BuyBullsEyePaidTokensAction(string iapKey) : IapAction(iapKey);

public sealed record BuyVipBrawlPassAction(string iapKey) : IapAction(iapKey);

public sealed record BuyTimeOfferItemAction(string iapKey, string offerKey, string offerItemKey) : IapAction(iapKey);

public sealed record BuyProgressionOfferAction(string iapKey, string offerKey) : IapAction(iapKey);

public sealed record BuyCoreParametersBoostersOfferAction(string iapKey, string offerKey, string bundleKey) : IapAction(iapKey);

public sealed record BuyStarterPackOfferAction(string iapKey) : IapAction(iapKey);

public sealed record BuyBankruptcyOfferAction(string iapKey) : IapAction(iapKey);

public sealed record BuySeasonPassAction(string iapKey) : IapAction(iapKey);

public sealed record BuyLastChanceAction(string iapKey) : IapAction(iapKey);

public sealed record BuyHardOfferAction(string iapKey) : IapAction(iapKey);

/// <summary>A purchase that is finished by its own flow never reaches the lobby: its action is taken back when the key is spent.</summary>
public static class Observer
{
    public static void Watch(IInternalController queue, IPlayer player, ILogger logger)
    {
        var actions = new KeyedActions<string>(queue, player.iapCurrencyModel.iapKeys, iapKey =>
        {
            var action = SelectAction(player, iapKey);
            if (action == null)
                logger.Log(Severity.Warning, new LogData(new Exception("Cant find action for iap") { Data = { ["IapKey"] = iapKey } }));
            return action;
        });
        player.iapCurrencyEvents.onIapAdded += actions.Add;
        player.iapCurrencyEvents.onIapRemoved += actions.TakeBack;
    }

    /// <summary>One rule a kind of product.</summary>
    private static IapAction? SelectAction(IPlayer player, string iapKey)
    {
        if (player.timeOffersModel.TryFindOfferKeyByIapKey(iapKey, out var offerKey, out var entryKey))
            return new BuyTimeOfferItemAction(iapKey, offerKey, entryKey);
        if (player.progressionOffersModel.FindOfferKeyByIapKey(iapKey) is { } progressionOfferKey)
            return new BuyProgressionOfferAction(iapKey, progressionOfferKey);
        if (player.hardCurrencyBuyerModel.FindItemIndexByIapKey(iapKey) is >= 0 and var itemIndex)
            return new BuyHardCurrencyAction(iapKey, itemIndex);
        if (player.bullsEyeModel.isAvailable && player.bullsEyeModel.paidTokensPrice.iapKey == iapKey)
            return new BuyBullsEyePaidTokensAction(iapKey);
        if (player.wheelTicketsBuyerModel.purchaseInsidePremiumWheel.price.iapKey == iapKey)
            return new BuyPremiumSpinWheelTicketAction(iapKey);
        if (player.coreParametersBoostersOfferModel.TryGetOfferKeyByIapKey(iapKey, out offerKey, out entryKey))
            return new BuyCoreParametersBoostersOfferAction(iapKey, offerKey, entryKey);
        if (player.seasonCoreModel.passIap.iapKey == iapKey || player.seasonCoreModel.bundlePassIap.iapKey == iapKey)
            return new BuySeasonPassAction(iapKey);
        if (player.seasonCoreModel.lastChanceIap.iapKey == iapKey)
            return new BuyLastChanceAction(iapKey);
        if (player.starterPackModel.isConsumable && player.starterPackModel.iapKey == iapKey)
            return new BuyStarterPackOfferAction(iapKey);
        if (player.bankruptcyOfferModel.HasIapKey(iapKey))
            return new BuyBankruptcyOfferAction(iapKey);
        if (player.hardOfferModel.HasIapKey(iapKey))
            return new BuyHardOfferAction(iapKey);
        if (player.vipBrawlFacade.eventActive && player.vipBrawlFacade.activeState.passIapPrice.iapKey == iapKey)
            return new BuyVipBrawlPassAction(iapKey);
        return null;
    }
}
