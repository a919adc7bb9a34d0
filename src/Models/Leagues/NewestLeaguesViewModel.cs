using Client.Ui.Leagues;
using Client.Ui.Views.Leagues;
using Client.Ui.Views.Leagues.Perks;
using Client.ViewModels.Goods.LootBox;
using Common.GameplayProtocols.Player.LeaguesPerks;
using static Common.GameplayProtocols.Player.NewestLeagues.ActiveStateInfo;

namespace Client.ViewModels.Leagues;

public sealed class NewestLeaguesViewModel(Scenarios.ScenariosContext scenarios)
    : LeaguesViewModel(scenarios, scenarios.player.newestLeaguesModel, scenarios.configuration.leagues)
{
    protected override bool hasLeague => model.isLeagueAvailable;

    protected override Rules rules
    {
        get
        {
            var week = model.GetActiveTypedState<ActiveState>();
            var league = week.leagues[model.leagueIndex];
            return new(week.eventFinishUtc, league.pointsToForceUp, league.divisionCapacity, league.upLeaguePlacesRange, league.downLeaguePlacesRange);
        }
    }

    private Player.NewestLeagues.IModel model => context.player.newestLeaguesModel;

    public override BasePerkView[] GetPerkViews(int leagueIndex) => Array.ConvertAll(context.player.leaguesPerksModel.GetLevelPerks(leagueIndex), GetPerkView);

    private static BasePerkView GetPerkView(BasePerk basePerk) => basePerk switch
    {
        AccountProgressPerk perk => new AccountProgressPerkView { multiplier = perk.multiplier },
        LootBoxCardsPerk perk => new LootBoxPerkView { cardsBonuses = perk.cardsBonuses },
        _ => throw new ArgumentOutOfRangeException(nameof(basePerk))
    };

    public override LeagueMemberView GetCurrentPlayerResultView()
    {
        if (model.IsInActiveTypedState<WaitApplyResultState>() && model.GetActiveTypedState<WaitApplyResultState>() is var result)
            return CreatePlayerView(result.resultPlaceNumber - 1, result.points, model.GetResultPlaceReward());
        var promotion = model.GetActiveTypedState<WaitApplyForcePromoteResultState>();
        return CreatePlayerView(promotion.resultPlaceNumber - 1, promotion.points, model.GetForceResultPlaceReward());
    }

    /// <summary>None for a player without a league.</summary>
    public LeagueLootBoxPerksWidget.Context? GetLootBoxPerks() => hasLeague && GetLeagueInfoView(model.leagueIndex) is var league
        ? new(league.leagueBadgeBasePrefab, league.leagueBadgeSpecialPrefab, league.perks!)
        : null;

    public LootBoxRewardBonuses GetLootBoxBonuses() =>
        hasLeague && GetPerkViews(model.leagueIndex).OfType<LootBoxPerkView>().FirstOrDefault() is { } perk ? new(perk.cardsBonuses) : LootBoxRewardBonuses.none;
}
