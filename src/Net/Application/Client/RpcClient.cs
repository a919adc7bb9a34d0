using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Network.Presentation;
using QuarnMobile.Network.Transport;
using QuarnMobile.Processes;

namespace QuarnMobile.Network.Application.Client;

/// <summary>Opens connections to servers, and asks one-shot questions, each on a connection of its own.</summary>
public sealed class RpcClient(IConnector connector, IProcessor processor, ConnectionContext context)
{
    /// <summary>Time for the word that the answer has arrived to reach the server, which may also end the connection itself.</summary>
    private static readonly TimeSpan _leaveDelay = TimeSpan.FromSeconds(1);

    public IConnectOperation Connect(Type protocol, string methodName, object?[] args, ConnectionConfiguration configuration)
    {
        var hash = NetworkHelpers.GetMethodHash(protocol, methodName);
        var client = connector.Connect(configuration.serverAddress, context.settings.transportSettings);
        var connection = new RpcConnection(client, context);
        var operation = new ConnectOperation(connection);
        processor.StartProcess(
            () => operation.AssignResultOf(() => ConnectProcess(client, connection, [hash, .. args], configuration)),
            exception =>
            {
                connection.Disconnect(DefaultDisconnectCodes.NoError);
                exception.Data["ConnectMethod"] = NetworkHelpers.GetMethodName(protocol, methodName);
                operation.SetException(exception);
            });
        return operation;
    }

    public IAsyncOperation<TResult> Request<TResult>(Type protocol, string methodName, object?[] args, RequestConfiguration configuration)
    {
        var hash = NetworkHelpers.GetMethodHash(protocol, methodName);
        var operation = new AsyncOperation<TResult>();
        processor.StartProcess(
            () => RequestProcess(operation, [hash, .. args], configuration),
            exception =>
            {
                exception.Data["RequestMethod"] = NetworkHelpers.GetMethodName(protocol, methodName);
                operation.SetException(exception);
            });
        return operation;
    }

    private IEnumerator ConnectProcess(IClient client, RpcConnection connection, object?[] args, ConnectionConfiguration configuration)
    {
        yield return AwaitClientConnected(client, configuration.serverAddress, configuration.timeout);
        foreach (var handler in configuration.initialRpcHandlers)
            connection.handlers.Add(handler, forbidden: false);
        yield return connection.rawRpcSender.Rpc(NetworkHelpers.ConnectRpcMethodNameHash, args).AwaitWithExceptionRethrow();
    }

    private IEnumerator RequestProcess<TResult>(AsyncOperation<TResult> operation, object?[] args, RequestConfiguration configuration)
    {
        var client = connector.Connect(configuration.serverAddress, context.settings.transportSettings);
        yield return AwaitClientConnected(client, configuration.serverAddress, configuration.connectTimeout);

        var connection = new RpcConnection(client, context);
        var call = connection.rawRpcSender.Rpc<TResult>(NetworkHelpers.RequestRpcMethodNameHash, args);
        yield return context.timer.WaitWhileWithTimeout(() => !call.isFinished, configuration.executeTimeout);
        processor.StartProcess(() => Leave(connection, call.isFinished));

        if (!call.isFinished)
            throw new RequestTimeOutException();
        yield return call.AwaitWithExceptionRethrow();
        operation.SetResult(call.result);
    }

    private IEnumerator AwaitClientConnected(IClient client, ServerAddress serverAddress, TimeSpan timeout)
    {
        yield return context.timer.WaitWhileWithTimeout(() => client.stateMachine.state == ClientState.Connecting, timeout);
        if (client.stateMachine.state == ClientState.Connected)
            yield break;
        client.Disconnect(null);
        throw client.disconnectData?.exception ?? new ServerUnreachableException(serverAddress);
    }

    private IEnumerator Leave(RpcConnection connection, bool isAnswered)
    {
        if (isAnswered)
            yield return context.timer.WaitWhileWithTimeout(() => connection.stateMachine.state == RpcConnectionState.Connected, _leaveDelay);
        connection.Disconnect(DefaultDisconnectCodes.NoError);
    }
}

/// <param name="timeout">How long to wait for the server to be reached.</param>
/// <param name="initialRpcHandlers">Those that must be there before the server's first call.</param>
public sealed record ConnectionConfiguration(ServerAddress serverAddress, TimeSpan timeout, IReadOnlyCollection<IRpcHandler> initialRpcHandlers);

/// <param name="connectTimeout">How long to wait for the server to be reached.</param>
/// <param name="executeTimeout">How long to wait for the answer after that.</param>
public sealed record RequestConfiguration(ServerAddress serverAddress, TimeSpan connectTimeout, TimeSpan executeTimeout);

internal sealed class RpcConnection(IClient client, ConnectionContext context) : BaseRpcConnection(client, context);
