/*
 * Sends a match's pushes to one client, the reliable ones in the order in which they were made.
 * Creating a line starts Initialize on the client, and until that has succeeded the pushes wait in
 * _held as delegates. Push and Update both send what is held. Unreliable commands don't wait: they
 * go out at once or are dropped.
 */
using Common.Matchmaking.Protocols.CommandsStream;
using Common.Matchmaking.Protocols.GameState;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Utilities;

namespace LocalServer.Matches;

/// <summary>The pushes on one connection. Until the client has taken its context it has no handlers for them, so they wait.</summary>
internal sealed class Line(IRpcConnection connection, Live.ClientInitializer.ServerContext context)
{
    private readonly IAsyncOperation _initializing = connection.GetSender<Live.ClientInitializer.IClient.ISender>().Initialize(context);
    private readonly IClient.ISender _states = connection.GetSender<IClient.ISender>();
    private readonly IReliableClient.ISender _reliable = connection.GetSender<IReliableClient.ISender>();
    private readonly IUnreliableClient.ISender _unreliable = connection.GetSender<IUnreliableClient.ISender>();
    private readonly Live.OpponentConnectionState.IClient.ISender _opponent = connection.GetSender<Live.OpponentConnectionState.IClient.ISender>();
    private readonly Queue<Func<IAsyncOperation>> _held = [];
    private IAsyncOperation? _lastPush;

    public bool isReady => _initializing is { isFinished: true, isFailed: false };
    /// <summary>
    /// The comparison relies on the order of the enum: Disconnecting and whatever comes after it
    /// count as lost.
    /// </summary>
    public bool isLost => _initializing.isFailed || connection.stateMachine.state >= RpcConnectionState.Disconnecting;

    /// <summary>The client has handled all that was sent.</summary>
    public bool isIdle => isReady && _held.Count == 0 && _lastPush is null or { isFinished: true };

    public void Update()
    {
        // A line can be ready and lost at once, if it was initialized before it broke. What is
        // held then stays unsent, so isIdle doesn't become true.
        while (isReady && !isLost && _held.TryDequeue(out var push))
            _lastPush = push();
    }

    public void SetGameBegun() => Push(_states.SetGameBegun);

    public void SetNewState(DateTime stamp, NewMatchState state) => Push(() => _states.SetNewState(stamp, state));

    public void SetStateResult(DateTime stamp, MatchStateResult result) => Push(() => _states.SetStateResult(stamp, result));

    public void SetConnected(bool isOpponentConnected) => Push(() => _opponent.SetConnected(isOpponentConnected));

    public void Send(BaseCommand command)
    {
        // A command that is neither reliable nor unreliable fails at the cast below once the line
        // is ready.
        if (command is BaseReliableCommand reliable)
            Push(() => _reliable.AddCommand(reliable));
        else if (isReady && !isLost)
            _unreliable.AddCommand((BaseUnreliableCommand)command);
    }

    public void Close(ICode code) => connection.Disconnect(code);

    private void Push(Func<IAsyncOperation> push)
    {
        // Queued even if it could go out at once, so that it can't overtake an earlier push.
        _held.Enqueue(push);
        Update();
    }
}
