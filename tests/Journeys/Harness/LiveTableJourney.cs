/*
 * Starts a match directly on the server and lets each seated game join it with its own token.
 * StartMatch enters the seats, hands Join to each game's lobby and returns once the games show the
 * table. Join connects, waits for the match to begin, plays it through the client's match scenario
 * and releases the connector. _playing holds a game from StartMatch until its Join is through,
 * which is what AwaitEnd waits for.
 */
using System.Collections;
using Client.Scenarios;
using Client.Scenarios.Matchmaking;
using Client.Services.HostResolver;
using Client.Ui.MainMenu;
using Common.Core.Configuration.Assets;
using Common.DataTypes;
using Common.Scenarios.Result;
using LocalServer.Matches;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Journeys;

/// <summary>Seats players at a live table without a search, also against the house bot.</summary>
public abstract class LiveTableJourney(bool allowsCheats = false) : Journey(allowsCheats)
{
    private readonly HashSet<Game> _playing = [];

    /// <summary>Of the match that ended last.</summary>
    protected MatchOutcome? outcome { get; private set; }

    /// <summary>How often a client's table differed from the server's. Clients report it within seconds.</summary>
    protected int forcedLoads => server.Get<Analytics>().Find("pvp_club_match_invalid_physics_event").Count;

    protected static MatchRules plainRules => new(ClubTablesAsset.GetDifficulty(0), CallingPocketType.None, ball8Fall: true);

    /// <param name="seats">None for the house bot.</param>
    protected void StartMatch(MatchRules rules, params Game?[] seats)
    {
        var games = seats.OfType<Game>().ToList();
        // Cleared first, or a journey could read the outcome of the match before.
        outcome = null;
        // An empty seat is filled by a bot that is entered through the first game's account, so a
        // bot needs at least one game among the seats. The callback stores the result when the
        // server reports it.
        var match = server.Transact(() => server.Get<MatchServer>().Start(rules,
            [.. seats.Select(game => game?.account.Get<MatchProfile>().Enter() ?? (Entrant)games[0].account.Get<Bots>().Enter(0, 1))],
            (_, result) => outcome = result));
        foreach (var game in games)
        {
            // Added before Join starts, since AwaitEnd would take a game that is missing here for
            // one that has finished.
            _playing.Add(game);
            game.Run(lobby => lobby.RunUndisturbed(Join(game, lobby, match.GetToken(game.account))));
        }
        games.ForEach(game => game.Await<Common.Core.Pool8.UI.MainMenu>());
    }

    protected void AwaitEnd(Game game)
    {
        // A Join that throws never reaches its last line, so the game stays in _playing and a
        // failed match doesn't pass for an ended one.
        game.Until(() => !_playing.Contains(game), what: "the end of the match");
        game.Await<MainMenu>();
    }

    private IEnumerator Join(Game game, LobbyMainFlowScenariosContext lobby, string token)
    {
        var address = new HostResolver(lobby.globalContext.parallelProcessor, server.Get<MatchServer>().host).operation;
        yield return address.AwaitWithExceptionRethrow();
        var connector = lobby.matchesConnectorHandler.CreateConnector(lobby.globalContext, lobby.player.timer);
        var connecting = connector.Connect(address.result, token);
        yield return connecting.AwaitWithExceptionRethrow();
        var (match, serverContext) = connecting.result;
        // Yields until the match state says that the game has begun; only then is the scenario
        // built.
        while (!match.matchState.model.gameBegun)
            yield return null;
        var context = new MatchScenario.ClubMatchContext(
            serverContext, clubIndex: 0, new() { softCurrency = 50, clubPoints = 4 }, new() { softCurrencyReward = 100 });
        yield return new MatchScenario(lobby, match, new LobbyStash(game.Find<MainMenu>()!), MatchAnalytics.OfClubMatch(lobby.globalContext, token), context)
            .Process(new ScenarioResult<MatchScenario.Result>());
        lobby.matchesConnectorHandler.ReleaseConnector(connector);
        _playing.Remove(game);
    }

    /// <summary>
    /// Hides the lobby's menu by switching its scene object off, so the same menu can be shown
    /// again afterwards.
    /// </summary>
    private sealed class LobbyStash(MainMenu menu) : IStashMenuPoxy
    {
        public void Stash() => menu.sceneObject.SetActive(false);

        public void UnStash() => menu.sceneObject.SetActive(true);
    }
}
