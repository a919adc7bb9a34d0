using System.Collections;
using Client.GameplayNotificationsProviders;
using Client.Scenarios.ClubMatch.MatchEntry;
using Client.Scenarios.ClubMatch.MatchScenario;
using Client.Scenarios.Leagues;
using Common.CancellationToken;
using Common.FlyingEffects;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.ClubMatch;

/// <summary>
/// Entry, search, match and result without matchmaking: the search only takes its time, and always ends with a bot.
/// The game doesn't run it: Play leads to its namesake in <c>Matchmaking</c>.
/// </summary>
public sealed class ClubMatchScenario(LobbyMainFlowScenariosContext lobby)
{
    /// <param name="firstMatch">Skips the entry.</param>
    public IEnumerator Process(ScenarioResult<BaseResult> result, int clubIndex, bool searchCancellationEnabled, IStashMenuPoxy? rootMenuStash, bool firstMatch)
        => lobby.RunUndisturbed(ProcessInternal(result, clubIndex, searchCancellationEnabled, rootMenuStash, firstMatch));

    private IEnumerator ProcessInternal(ScenarioResult<BaseResult> result, int clubIndex, bool searchCancellationEnabled, IStashMenuPoxy? rootMenuStash, bool firstMatch)
    {
        lobby.scenariosContext.gameplayNotificationsController.ConsumeNotifications<MissionNotification>();
        if (!firstMatch)
        {
            var entry = new ScenarioResult<MatchEntryScenario.BaseResult>();
            yield return new MatchEntryScenario(lobby, clubIndex).Process(entry);
            if (entry.GetValue() is not MatchEntryScenario.StartMatchResult)
            {
                result.SetResult(entry.GetValue() is MatchEntryScenario.GoToSeasonResult ? new GoToSeasonResult() : new CancelResult());
                yield break;
            }
        }

        var screen = new SearchScreen(lobby, clubIndex);
        var search = new ScenarioResult<MatchParams>();
        yield return screen.Process(isFirstMatch: false, searchCancellationEnabled, SearchOpponentProcess(screen, search));
        if (!search.hasResult)
        {
            screen.StartHide();
            result.SetResult(new CancelResult());
            yield break;
        }
        lobby.player.RefreshLeaguePlace();
        var played = new ScenarioResult<BotClubMatchScenario.MatchPlayedResult>();
        yield return new BotClubMatchScenario(lobby).Process(played, search.GetValue(), screen, rootMenuStash, firstMatch);
        result.SetResult(new MatchPlayedResult(played.GetValue().flyingEffectsToShow));
    }

    private static IEnumerator SearchOpponentProcess(SearchScreen screen, ScenarioResult<MatchParams> result)
    {
        var left = new CancellationToken();
        var exit = new Builder().AddAction(screen.menu.exitClickRegistrator, left.CancelRequest).Build();
        yield return exit.LoopProcess(() => left.IsCancellationRequested() || screen.isStartAnimationFinished);
        var searchEndTime = screen.DrawSearchEndTime();
        yield return exit.LoopProcess(() => left.IsCancellationRequested() || !screen.IsBefore(searchEndTime));
        yield return left.IsCancellationRequested() ? screen.CancelProcess() : screen.StartBotMatchProcess(result.SetResult);
    }

    public abstract record BaseResult;

    public sealed record CancelResult : BaseResult;

    public sealed record GoToSeasonResult : BaseResult;

    public sealed record MatchPlayedResult(Dictionary<FlyingEffectType, int> flyingEffectsToShow) : BaseResult;
}
