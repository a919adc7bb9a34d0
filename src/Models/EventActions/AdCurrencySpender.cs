using Client.Player;
using Client.PlayerEventActions.Repository;
using QuarnMobile.Monitoring.Log;

namespace Client.PlayerEventActions.Actions.AdCurrencySpender;

/// <summary>An ad was watched, and its reward has not been taken.</summary>
public abstract record BaseAdAction : IAction;

public sealed record SoftCurrencyAdAction(int slotIndex) : BaseAdAction;

public sealed record WinnerBonusApplyAdAction : BaseAdAction;

public sealed record LootBoxExtraSlotApplyAdAction : BaseAdAction;

public sealed record SlotLootBoxUnlockTimeSkipAdAction : BaseAdAction;

public sealed record MatchFreeAdEntryAction : BaseAdAction;

public sealed class NoPlacementIdFoundException : Exception
{
    public NoPlacementIdFoundException(string placementId) : base("No placementId found") => Data["PlacementId"] = placementId;
}

public static class Observer
{
    public static void Watch(IInternalController queue, IPlayer player, ILogger logger)
    {
        var placements = player.adCurrencyModel.adRewardsMap;
        var actions = new KeyedActions<string>(queue, placements.Keys, token =>
        {
            var action = SelectAction(player, placements[token]);
            if (action == null)
                logger.Log(Severity.Warning, new LogData(new NoPlacementIdFoundException(placements[token])));
            return action;
        });
        player.adCurrencyEvents.onRewardTokensAdded += tokens => Array.ForEach(tokens, actions.Add);
        player.adCurrencyEvents.onRewardTokenConsumed += actions.TakeBack;
    }

    /// <summary>One rule a feature that pays for ads.</summary>
    private static BaseAdAction? SelectAction(IPlayer player, string placementId)
    {
        if (Array.FindIndex(player.softCurrencyBuyerAdSlotsModel.slots, slot => slot.placementId == placementId) is >= 0 and var slotIndex)
            return new SoftCurrencyAdAction(slotIndex);
        if (placementId == player.adsWinnerSoftBonusModel.placementId)
            return new WinnerBonusApplyAdAction();
        if (placementId == player.lootBoxExtraSlotModel.placementId)
            return new LootBoxExtraSlotApplyAdAction();
        if (placementId == player.slotLootBoxesAdsTimeSkipperModel.adsTimeSkipPlacementId)
            return new SlotLootBoxUnlockTimeSkipAdAction();
        if (placementId == player.pveMatchFreeAdEntryModel.placementId)
            return new MatchFreeAdEntryAction();
        return null;
    }
}
