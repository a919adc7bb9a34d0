using Client.Ui.Views.Leagues;
using Client.Ui.Views.Leagues.Perks;

namespace Client.ViewModels.Leagues;

/// <summary>The beginners' league is the lowest rung here, so every other has an index one higher than its own.</summary>
public sealed class FirstLeagueViewModel(Scenarios.ScenariosContext scenarios)
    : LeaguesViewModel(scenarios, scenarios.player.firstLeagueTutorialModel, [scenarios.configuration.tutorialLeague, .. scenarios.configuration.leagues])
{
    protected override bool hasLeague => true;

    protected override Rules rules =>
        new(model.isRegularState ? model.finishUtc : null, model.pointsToForceUp,
            model.league.divisionCapacity, model.league.upLeaguePlacesRange, model.league.downLeaguePlacesRange);

    private Player.FirstLeagueTutorial.IModel model => context.player.firstLeagueTutorialModel;

    public override BasePerkView[]? GetPerkViews(int leagueIndex) => leagueIndex == 0 ? null : context.newestLeaguesViewModel.GetPerkViews(leagueIndex - 1);

    public override LeagueMemberView GetCurrentPlayerResultView() =>
        CreatePlayerView(model.GetResultPlaceNumber() - 1, model.GetResultPoints(), model.GetResultPlaceReward());
}
