/*
 * Assembles the parts of one match from the server's initial context and exposes them as
 * properties. The parts share one PlayerContext, and with it one connection. MatchState is the
 * common source of the state id: the commands stream and the core input are both built on it, so
 * it has to be created before them.
 */
using Client.Player;
using Client.PvpClubMatch.CommandsTimer;
using Common.Matchmaking.Protocols.ClientInitializer;
using Protocols = Common.Matchmaking.Protocols;

namespace Client.PvpClubMatch;

/// <summary>The client's side of one match on a match server. Its handlers go with the connection.</summary>
public sealed class Match
{
    public Match(PlayerContext context, ServerContext serverContext, Player.Timer.IModel playerTimer)
    {
        // Numbering goes on from the last indexes that the server knows. A client that joins a
        // running match thus doesn't reuse numbers it has sent before.
        var indexes = serverContext.inputIndexesHolder;
        cuePullInputIndexHolderController = new InputIndexHolder.Component(indexes.pullValueLastIndex);
        ballDragInputIndexHolderController = new InputIndexHolder.Component(indexes.ballDragLastIndex);
        rotateCueInputIndexHolderController = new InputIndexHolder.Component(indexes.rotateCueLastIndex);
        spinPositionInputIndexHolderController = new InputIndexHolder.Component(indexes.spinPositionLastIndex);
        connectionMonitorModel = new ConnectionMonitor.Model(context.rpcConnection);
        // Starts from the state that the server has now, which need not be the first one of the
        // match.
        matchState = new(context, serverContext.gameState);
        opponentParticipantConnectionState = new(context, serverContext.opponentConnectionState);
        commandsTimer = new CommandsTimer.Component(playerTimer);
        // One matchState object fills two parameters, being both model and event source. The timer
        // is the same instance as the commandsTimer property, so SetLag there shifts the stream's
        // time as well.
        commandsStream = new(context, serverContext, matchState, matchState, commandsTimer);
        coreInput = new(context, matchState);
        reactions = context.GetSender<Protocols.Reactions.IServer.ISender>();
        cueCharge = context.GetSender<Protocols.CueCharge.IServer.ISender>();
        forfeit = context.GetSender<Protocols.Forfeit.IReliableServer.ISender>();
        cheatsExecutor = context.GetSender<Protocols.Cheats.IReliableServer.ISender>();
        attemptEnding = context.GetSender<Protocols.AttemptEnding.IServer.ISender>();
    }

    /// <summary>
    /// Each kind of gesture has its own holder, so a new initial index for the cue pull leaves the
    /// numbering of the ball drag alone.
    /// </summary>
    public InputIndexHolder.IController cuePullInputIndexHolderController { get; }
    public InputIndexHolder.IController ballDragInputIndexHolderController { get; }
    public InputIndexHolder.IController rotateCueInputIndexHolderController { get; }
    public InputIndexHolder.IController spinPositionInputIndexHolderController { get; }
    public ConnectionMonitor.IModel connectionMonitorModel { get; }
    public MatchState.Component matchState { get; }
    public OpponentParticipantConnectionState.Component opponentParticipantConnectionState { get; }
    public ICommandsTimer commandsTimer { get; }
    public CommandsStream.Component commandsStream { get; }
    public CoreInput.Controller coreInput { get; }

    // requests that go to the server as they are
    public Protocols.Reactions.IServer.ISender reactions { get; }
    /// <summary>
    /// Calls on these senders leave the client's own match state untouched; changes to that arrive
    /// as pushes.
    /// </summary>
    public Protocols.CueCharge.IServer.ISender cueCharge { get; }
    public Protocols.Forfeit.IReliableServer.ISender forfeit { get; }
    public Protocols.Cheats.IReliableServer.ISender cheatsExecutor { get; }
    public Protocols.AttemptEnding.IServer.ISender attemptEnding { get; }
}
