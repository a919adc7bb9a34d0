using System.Collections;
using Client.Scenarios.ClubMatch.MatchScenario;
using Client.Scenarios.MatchResult;
using Common.FlyingEffects;
using Common.Scenarios.Result;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.MenuSystem;
using DeviceMatch = Client.Scenarios.ClubMatch.MatchScenario.MatchScenario;

namespace Client.Scenarios.ClubMatch;

/// <summary>Plays the match that the server has started against a bot, and shows what it brought.</summary>
public sealed class BotClubMatchScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process(
        ScenarioResult<MatchPlayedResult> result, MatchParams matchParams, SearchScreen searchScreen, IStashMenuPoxy? rootMenuStash, bool firstMatch)
    {
        var scenarios = lobby.scenariosContext;
        var playing = new ScenarioResult<DeviceMatch.Result>();
        yield return new DeviceMatch(lobby).Process(playing, matchParams, rootMenuStash, searchScreen, firstMatch);

        var (isWin, playerInitialRating, rewards) = playing.GetValue();
        var context = new MatchResultScenario.Context(
            scenarios.GetResultCard(matchParams.opponentParticipantClubMatchPlayer), isWin, playerInitialRating, matchParams.activeAssistantKey, rewards);
        var applied = Operations.Of(() => context);
        yield return new MatchResultScenario(lobby).Process(
            new(matchParams.clubIndex), applied, applied, scenarios.reminderMatchResultObserver.GetClubMatchResultHandler(), firstMatch);
        result.SetResult(new(context.GetFlyingEffects(scenarios, countsSoftBonus: true)));
    }

    public sealed record MatchPlayedResult(Dictionary<FlyingEffectType, int> flyingEffectsToShow);
}
