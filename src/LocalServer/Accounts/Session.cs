/*
 * Carries one account's live connection: Begin registers the session for requests, sends the
 * snapshot, claims account.session and starts Run. Run tells the features that the player is
 * connected and then loops, catching up the account or carrying out a disconnect that Send has
 * asked for. The field account.session decides whether this session is still the running one; End
 * clears it, and Run leaves its loop once it points elsewhere. Requests go by their hash to the
 * server's request table.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Network.Application;
using QuarnMobile.Processes;
using DisconnectCodes = Common.Players.IConnection.DisconnectCodes;

namespace LocalServer;

/// <param name="goesAlone">Not inside a batch.</param>
internal sealed record PushCall(uint hash, object?[] args, bool goesAlone);

/// <summary>An account's connection, from the snapshot to its end.</summary>
internal sealed class Session(Account account, IRpcConnection connection) : IRpcHandler
{
    /// <summary>
    /// The longest pause between two catch-ups while no disconnect is asked for.
    /// </summary>
    private static readonly TimeSpan _catchUpPeriod = TimeSpan.FromSeconds(1);

    private readonly Server _server = account.server;
    private readonly ParallelProcessor _processor = account.server.network.CreateProcessor();
    /// <summary>
    /// Written by Send and read by Run, so a requested disconnect is carried out by the loop and
    /// not inside the call to Send.
    /// </summary>
    private DisconnectCodes.Code? _disconnectCode;

    public IEnumerable<uint> methodHashes => _server.requests.hashes;

    public void Begin(Snapshot snapshot)
    {
        // requests follow the snapshot at once
        connection.handlers.Add(this, forbidden: false);
        connection.GetSender<Wire.ClientInitializer.IClient.ISender>().Initialize(snapshot);
        connection.stateMachine.onStateChanged.Subscribe(_ => End(DisconnectCodes.NoError), _server.Report);
        account.session = this;
        _processor.StartProcess(Run, exception =>
        {
            _server.Report(exception);
            End(DisconnectCodes.InternalError);
        });
    }

    public void End(DisconnectCodes.Code code)
    {
        // Several paths lead here, and the disconnect below may change the connection's state and
        // so call End again. Clearing account.session before it makes that second call return at
        // once.
        if (account.session != this)
            return;
        account.session = null;
        _processor.InterruptAllProcesses();
        connection.Disconnect(code);
        TellFeatures(feature => feature.OnDisconnected());
    }

    public void Send(List<PushCall> pushes, DisconnectCodes.Code? disconnectCode)
    {
        // Pushes that may share a batch go first, in their order, then each lone one in its own.
        // A, B (alone), C leave as [A, C] and [B], so order isn't kept between the two kinds.
        SendBatch(pushes.Where(push => !push.goesAlone));
        foreach (var push in pushes.Where(push => push.goesAlone))
            SendBatch([push]);
        // The first code stays; a later one doesn't replace it.
        _disconnectCode ??= disconnectCode;
    }

    public string GetMethodName(uint hash) => _server.requests[hash].name;

    /// <summary>
    /// The request hands over its result through result.Set, not as a return value.
    /// </summary>
    public IAsyncOperation<object?> ExecuteMethodWithResult(uint methodNameHash, object?[] args) =>
        _processor.StartAsyncOperation<object?>(result => _server.requests[methodNameHash].Serve(account, args, result.Set));

    public IAsyncOperation ExecuteVoidMethod(uint methodNameHash, object?[] args) => ExecuteMethodWithResult(methodNameHash, args);

    public void ExecuteSyncVoidMethod(uint methodNameHash, object?[] args) => throw new MethodForbiddenException(methodNameHash);

    private IEnumerator Run()
    {
        TellFeatures(feature => feature.OnConnected());
        while (account.session == this)
        {
            // Wakes as soon as a code is set, or after the period without one. A code takes
            // precedence over catching up.
            yield return _server.timer.WaitWhileWithTimeout(() => _disconnectCode == null, _catchUpPeriod);
            if (_disconnectCode is { } code)
                End(code);
            else
                _server.Transact(account.CatchUp);
        }
    }

    /// <summary>
    /// The features are listed before the first is told, and all are told within one transaction.
    /// </summary>
    private void TellFeatures(Action<Feature> tell) => _server.Transact(() => account.All<Feature>().ToList().ForEach(tell));

    private void SendBatch(IEnumerable<PushCall> pushes)
    {
        var batch = new RpcBatch();
        foreach (var push in pushes)
            batch.AddRpc(push.hash, push.args);
        // Nothing is left to send when all pushes go alone, or when only a disconnect code was
        // passed.
        if (!batch.isEmpty)
            connection.SendBatch(batch);
    }
}
