/*
 * Runs the opponent search, then branches on how it ended. A cancelled search hides the screen and
 * ends there, a timed-out one is played as a bot match with the parameters the timeout carries,
 * and a found one is played live. The search screen is created here and handed on to whichever
 * scenario follows, so it outlives the search itself. Callers read the outcome from the result
 * holder, which is filled last in the two branches that play a match.
 */
using System.Collections;
using Client.Scenarios.ClubMatch;
using Common.Core.Pool8;
using Common.FlyingEffects;
using Common.Scenarios.Result;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Matchmaking;

/// <summary>One club match from the search to its result: against whom the server finds, or else against a bot.</summary>
public sealed class ClubMatchScenario(LobbyMainFlowScenariosContext lobby)
{
    /// <param name="rootMenuStash">Of the menu from which the match was entered, if that would cover the table.</param>
    public IEnumerator Process(ScenarioResult<BaseResult> result, int clubIndex, IStashMenuPoxy? rootMenuStash, bool isFirstMatch, bool searchCancellationEnabled)
        => lobby.RunUndisturbed(ProcessInternal(result, clubIndex, rootMenuStash, isFirstMatch, searchCancellationEnabled));

    private IEnumerator ProcessInternal(
        ScenarioResult<BaseResult> result, int clubIndex, IStashMenuPoxy? rootMenuStash, bool isFirstMatch, bool searchCancellationEnabled)
    {
        // The search is started before the screen is built; SearchOpponentScenario receives the
        // running operation and does not start one itself.
        var searching = lobby.player.matchmakingController.FindMatch(new() { clubIndex = clubIndex });
        var screen = new SearchScreen(lobby, clubIndex);
        var search = new ScenarioResult<SearchOpponentScenario.Result>();
        yield return new SearchOpponentScenario(lobby, screen).Process(search, searching, isFirstMatch, searchCancellationEnabled);
        switch (search.GetValue())
        {
            case SearchOpponentScenario.CancelResult:
                screen.StartHide();
                result.SetResult(new CancelResult());
                PvpLogger.Warning("Match search canceled");
                break;
            case SearchOpponentScenario.TimeoutResult timeout:
                // The bot match reports through its own holder, whose flying effects are then
                // repacked, so callers get the same SuccessResult as after a live match.
                var played = new ScenarioResult<BotClubMatchScenario.MatchPlayedResult>();
                yield return new BotClubMatchScenario(lobby).Process(played, timeout.matchParams, screen, rootMenuStash, firstMatch: false);
                result.SetResult(new SuccessResult(played.GetValue().flyingEffectsToShow));
                break;
            case SearchOpponentScenario.SuccessResult found:
                var match = new LiveClubMatchScenario(lobby, found.analytics);
                yield return match.Process(screen.CreateStash(), screen.menu);
                // Leaving the screen and choosing the result rest on the same null test and must
                // stay in agreement: with effects the screen is told that a result is shown and
                // SuccessResult follows, without them it is told the opposite and
                // HiddenApplyResult follows.
                screen.Leave(isResultShown: match.flyingEffectsToShow != null);
                result.SetResult(match.flyingEffectsToShow is { } effects ? new SuccessResult(effects) : new HiddenApplyResult());
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(result));
        }
    }

    public abstract record BaseResult;

    public sealed record SuccessResult(Dictionary<FlyingEffectType, int> flyingEffectsToShow) : BaseResult;

    public sealed record CancelResult : BaseResult;

    /// <summary>The match was over before this client came to play it.</summary>
    public sealed record HiddenApplyResult : BaseResult;
}
