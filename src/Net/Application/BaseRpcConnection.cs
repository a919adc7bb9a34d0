/*
 * Ties a transport client to the RPC layer: clock ticks expire old calls, answer finished ones and
 * read the client's queue, and each message is turned into an action on the incoming or the
 * outgoing calls. The connection's state follows the client's, except that a disconnect from this
 * side sets Disconnecting first. Exceptions in the subscribed handlers end the connection, while
 * those of single calls are only reported through onRpcException. SetDisconnected is the last
 * step: it undoes the constructor's subscriptions and fails what still waits.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Events;
using QuarnMobile.Network.Application.Calls;
using QuarnMobile.Network.Presentation;
using QuarnMobile.Network.Transport;
using QuarnMobile.Network.Utilities;

namespace QuarnMobile.Network.Application;

using Guid = System.Guid;

/// <summary>Calls in both directions over one transport connection. Either end uses it.</summary>
public abstract class BaseRpcConnection : IRpcConnection
{
    private readonly IClient _client;
    private readonly ConnectionContext _context;
    private readonly StateMachine<RpcConnectionState> _stateMachine;
    private readonly EventWithException<Action<Exception>> _onUnhandledException;
    private readonly EventWithException<Action<Exception>> _onRpcException;
    private readonly RpcPacker _rpcPacker;
    private readonly CallHandlers _callHandlers;
    private readonly RawRpcSender _rawRpcSender;
    private readonly RpcHandlers _rpcHandlers = new();
    private readonly IncomingCalls _incomingCalls;
    private readonly Dictionary<string, object?> _details = [];

    /// <summary>
    /// Null until the first tick. A comparison with null is false, so that tick checks at once.
    /// </summary>
    private TimeSpan? _lastExpirationCheck;
    /// <summary>
    /// What is left of this tick's call budget. ReceiveMessages sets it and ReceiveMessage lowers
    /// it.
    /// </summary>
    private int _callsLeft;
    /// <summary>
    /// The end that this side asked for. It takes precedence over what the client reports once it
    /// has disconnected.
    /// </summary>
    private BaseDisconnectData? _requestedEnd;
    private BaseDisconnectData? _disconnectData;

    protected BaseRpcConnection(IClient client, ConnectionContext context)
    {
        // The client's state is cast to RpcConnectionState here and in OnClientStateChanged, so
        // both enums must keep the same numeric values.
        var state = client.stateMachine.state;
        if (state > ClientState.Connected)
            throw new InvalidClientStateException(state);

        _client = client;
        _context = context;
        _stateMachine = new StateMachine<RpcConnectionState>((RpcConnectionState)state, Transitions.Forward<RpcConnectionState>());
        _onUnhandledException = new EventWithException<Action<Exception>>(context.exceptionLogger.Log);
        _onRpcException = new EventWithException<Action<Exception>>(context.exceptionLogger.Log);
        _rpcPacker = new RpcPacker(context.serializer);
        _callHandlers = new CallHandlers(context.timer, context.monitor, context.settings.rpcResultTimeout);
        _rawRpcSender = new RawRpcSender(_callHandlers, _rpcPacker, client, context.monitor);
        // The call budget of a tick is also the longest batch that is accepted.
        _incomingCalls = new IncomingCalls(_rpcHandlers, _rawRpcSender, context.settings.callsPerTurn, OnIncomingCallFailed);

        // Each of these subscriptions has its counterpart in SetDisconnected. Add new ones in both
        // places, or a dead connection stays subscribed.
        client.onUnhandledException.Subscribe(FireUnhandledException, OnInternalException);
        client.stateMachine.onStateChanged.Subscribe(OnClientStateChanged, OnInternalException);
        context.clock.onTick.Subscribe(ExpireCalls, OnInternalException);
        context.clock.onTick.Subscribe(_incomingCalls.AnswerFinished, OnInternalException);
        context.clock.onTick.Subscribe(ReceiveMessages, OnInternalException);
    }

    public event Action<IAsyncOperation, uint>? onRpcProcessingStarted
    {
        add => _rawRpcSender.onRpcProcessingStarted += value;
        remove => _rawRpcSender.onRpcProcessingStarted -= value;
    }

    public string id { get; } = Guid.NewGuid().ToString();
    public TimeSpan timeSinceLastActivity => _client.timeSinceLastActivity;
    public IStateMachine<RpcConnectionState> stateMachine => _stateMachine;
    public BaseDisconnectData? disconnectData => _disconnectData;
    public IEventWithException<Action<Exception>> onUnhandledException => _onUnhandledException;
    public IEventWithException<Action<Exception>> onRpcException => _onRpcException;
    public IHandlers handlers => _rpcHandlers;
    public IRawRpcSender rawRpcSender => _rawRpcSender;

    private bool isEnding => _stateMachine.state >= RpcConnectionState.Disconnecting;

    public void Disconnect(ICode code, byte[]? data = null)
    {
        if (isEnding)
            return;
        ArgumentNullException.ThrowIfNull(code);
        DisconnectInternal(new DisconnectWithCode(code.value, data ?? []));
    }

    public T GetSender<T>() where T : class => RpcSenderFactory.GetSender<T>(_rawRpcSender);

    public IAsyncOperation SendBatch(RpcBatch batch) => _rawRpcSender.SendBatch(batch.Seal());

    /// <summary>
    /// A key can be added only once; a repeated one throws. Reports carry the dictionary itself,
    /// not a copy.
    /// </summary>
    public void AddDetail(string key, object? value) => _details.Add(key, value);

    private void ExpireCalls()
    {
        var now = _context.timer.timestamp;
        // With a period of 1 s and the last check at 10 s, a tick at 10.4 s returns here and one
        // at 11 s checks.
        if (now < _lastExpirationCheck + _context.settings.rpcResultTimeoutMonitorPeriod)
            return;
        _lastExpirationCheck = now;
        _callHandlers.RefreshExpiration();
    }

    private void ReceiveMessages()
    {
        // Only calls use up the budget. With a budget of 2 and call, result, call, call in the
        // queue, the first three are handled now and the last call waits for the next tick.
        for (_callsLeft = _context.settings.callsPerTurn; _callsLeft > 0 && _client.hasReceivedMessages;)
            ReceiveMessage()();
    }

    /// <summary>Takes the oldest message off the queue, damaged or not, and returns what it asks for.</summary>
    private Action ReceiveMessage()
    {
        try
        {
            var message = _client.PeekMessage();
            var body = message[1..];
            switch ((MessageType)message[0])
            {
                case (MessageType.Rpc or MessageType.UnreliableRpc) and var kind:
                    // Counted before unpacking, so a damaged call uses up budget too.
                    _callsLeft--;
                    var call = _rpcPacker.UnpackMethod(body, isReliable: kind == MessageType.Rpc, _rpcHandlers.Has);
                    return () => _incomingCalls.Take(call);
                case MessageType.Result:
                    var answeredCallId = RpcPacker.UnpackCallId(body);
                    // A result that nobody waits for any more isn't unpacked. TakeResult still
                    // runs, so that Take can count it as expired.
                    var result = _callHandlers.IsWaiting(answeredCallId) ? _rpcPacker.UnpackResult(body) : null;
                    return () => TakeResult(answeredCallId, result);
                case MessageType.ResultAck:
                    var ackedCallId = RpcPacker.UnpackCallId(body);
                    return () => _callHandlers.SetResultAcked(ackedCallId);
                case MessageType.BeginBatch:
                    return _incomingCalls.BeginBatch;
                case MessageType.EndBatch:
                    return _incomingCalls.EndBatch;
                case var type:
                    throw new ArgumentOutOfRangeException(nameof(type), type, null);
            }
        }
        finally
        {
            // Also runs when unpacking throws; otherwise the same bad message would be read again.
            // The returned action runs after this, with the message already off the queue.
            _client.PopMessage();
        }
    }

    private void OnIncomingCallFailed(Exception exception, ProcedureCall call)
    {
        exception.Data["RpcDirection"] = "Incoming";
        ReportFailedCall(exception, call.methodNameHash, call.args);
    }

    private void TakeResult(int callId, InternalRpcResult? result)
    {
        if (_callHandlers.Take(callId) is not { } handler || result == null)
            return;
        // Acknowledged before the outcome is looked at, so the other side stops waiting for errors
        // and unfitting results as well.
        _rawRpcSender.ResultAck(callId);
        if (result.exception is { } exception)
        {
            handler.SetException(exception);
            exception.Data["RpcDirection"] = "Outgoing";
            exception.Data["RpcMethodName"] = NetworkHelpers.SafeGetMethodNameByHash(handler.methodHash);
            ReportFailedCall(exception, handler.methodHash, handler.args);
            return;
        }
        try
        {
            handler.SetResult(result.result);
        }
        catch (Exception unfitting)
        {
            // The handler has already left the table, so neither expiry nor Close would reach it,
            // and its caller would wait forever. The rethrow then treats the mismatch as an
            // internal error of the connection.
            handler.SetException(unfitting);
            throw;
        }
    }

    private void ReportFailedCall(Exception exception, uint methodHash, object?[] args)
    {
        exception.Data["ConnectionDetails"] = _details;
        exception.Data["MethodName"] = NetworkHelpers.SafeGetMethodNameByHash(methodHash);
        // Methods marked as having secret arguments are reported without their values.
        exception.Data["RpcArgs"] = NetworkHelpers.HasSecretArguments(methodHash) ? "(hidden)" : $"({string.Join(", ", args)})";
        _onRpcException.Fire(action => action(exception));
    }

    /// <summary>
    /// The first internal error ends the connection and becomes its disconnect data. Once the end
    /// has begun, further ones are only reported.
    /// </summary>
    private void OnInternalException(Exception exception)
    {
        exception.Data["ConnectionDetails"] = _details;
        if (isEnding)
            FireUnhandledException(exception);
        else
            DisconnectInternal(new DisconnectWithException(exception));
    }

    private void FireUnhandledException(Exception exception) => _onUnhandledException.Fire(action => action(exception));

    private void DisconnectInternal(BaseDisconnectData end)
    {
        if (_client.stateMachine.state < ClientState.Disconnecting)
        {
            // Set before the client is told to disconnect, because OnClientStateChanged reads it
            // when the client gets there.
            _requestedEnd = end;
            // From here on isEnding is true, so a second Disconnect returns early, and the
            // client's own change to Disconnecting finds the state already set.
            _stateMachine.SetState(RpcConnectionState.Disconnecting);
            _client.Disconnect(DisconnectPayload.Write(end));
        }
        else if (end is DisconnectWithException failure)
        {
            // The client is already ending, so this end can't be sent any more. An exception is
            // still reported; a code is dropped.
            FireUnhandledException(failure.exception);
        }
    }

    private void OnClientStateChanged(ClientState clientState)
    {
        var state = (RpcConnectionState)clientState;
        if (state == RpcConnectionState.Disconnected)
            SetDisconnected(_requestedEnd ?? ReadDisconnectData(_client.disconnectData!));
        else if (state != _stateMachine.state)
            _stateMachine.SetState(state);
    }

    /// <summary>
    /// A transport exception comes first. Otherwise the reason is read from the received payload,
    /// with a missing one passed on as an empty array.
    /// </summary>
    private static BaseDisconnectData ReadDisconnectData(IDisconnectData data) =>
        data.exception != null ? new DisconnectWithException(data.exception) : DisconnectPayload.Read(data.receivedData ?? []);

    private void SetDisconnected(BaseDisconnectData data)
    {
        // Stored before the state changes, so that listeners to Disconnected can already read it.
        _disconnectData = data;
        _rpcHandlers.Clear();
        _context.clock.onTick.Unsubscribe(ReceiveMessages);
        _context.clock.onTick.Unsubscribe(_incomingCalls.AnswerFinished);
        _context.clock.onTick.Unsubscribe(ExpireCalls);
        _client.stateMachine.onStateChanged.Unsubscribe(OnClientStateChanged);
        _client.onUnhandledException.Unsubscribe(FireUnhandledException);
        // Waiting calls fail before Disconnected is announced, and calls sent later fail at once.
        _callHandlers.Close();
        _stateMachine.SetState(RpcConnectionState.Disconnected);
    }
}
