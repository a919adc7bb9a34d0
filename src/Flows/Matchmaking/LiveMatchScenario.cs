using System.Collections;
using Client.Servers.PvpClubMatchesServer;
using Client.Ui.SearchOpponent;
using Common.Core.Pool8;
using Common.Scenarios.Result;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Exceptions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Matchmaking;

/// <summary>
/// A live match from the moment that the player is paired: joining it, playing it, and taking its result. Each kind of match says whom it asks for these.
/// </summary>
/// <typeparam name="TNoMatch">How the players server says that the match is over.</typeparam>
public abstract class LiveMatchScenario<TNoMatch>(LobbyMainFlowScenariosContext lobby, MatchAnalytics analytics) where TNoMatch : Exception
{
    protected LobbyMainFlowScenariosContext lobby { get; } = lobby;

    /// <param name="stashRootMenuPoxy">Of the menu that would cover the table.</param>
    public IEnumerator Process(IStashMenuPoxy stashRootMenuPoxy, IWaitingForOpponentAnimationProcessHandler? searchScreen)
    {
        var connectors = lobby.matchesConnectorHandler;
        var connector = connectors.CreateConnector(lobby.globalContext, lobby.player.timer);
        var connection = new ScenarioResult<ConnectionResult?>();
        yield return new ConnectToMatchScenario(lobby.globalContext, analytics, connector).Process<TNoMatch>(connection, RequestConnect());
        yield return connection.GetValue() is { } joined ? PlayProcess(joined, stashRootMenuPoxy, searchScreen) : HiddenApplyProcess();
        connectors.ReleaseConnector(connector);
        PvpLogger.Warning("Result applied");
    }

    protected abstract IAsyncOperation<MatchSeat> RequestConnect();

    protected abstract MatchScenario.BaseContext CreateContext(Common.Matchmaking.Protocols.ClientInitializer.ServerContext initialServerContext);

    protected abstract IEnumerator ShowResultProcess(MatchScenario.Result played, bool isFirstMatch);

    /// <summary>For a match that has ended without this client.</summary>
    protected abstract IEnumerator HiddenApplyProcess();

    private IEnumerator PlayProcess(ConnectionResult joined, IStashMenuPoxy stashRootMenuPoxy, IWaitingForOpponentAnimationProcessHandler? searchScreen)
    {
        var (match, serverContext) = joined;
        yield return new AwaitGameBeginningScenario(lobby.globalContext, match).AwaitGameBeginningProcess(searchScreen);
        var monitor = match.connectionMonitorModel;
        if (monitor.isDisconnected)
        {
            if (!monitor.isDisconnectedWithSuccessMatchFinished)
                monitor.disconnectException.Rethrow();
            yield return HiddenApplyProcess();
        }
        else
        {
            var played = new ScenarioResult<MatchScenario.Result>();
            yield return new MatchScenario(lobby, match, stashRootMenuPoxy, analytics, CreateContext(serverContext)).Process(played);
            yield return ShowResultProcess(played.GetValue(), serverContext.isFirstMatch);
        }
        PvpLogger.Warning("Match finished");
    }
}
