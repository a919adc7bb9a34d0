using System.Reflection;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Client;
using QuarnMobile.Network.Application.Protocol.Request;
using QuarnMobile.Network.Transport;

namespace Client.Services.Network;

/// <summary>Gives features the client's side of a protocol for connections or for one-shot requests.</summary>
public sealed class Network(RpcClient rpcClient, TimeSpan connectingTimeout, TimeSpan requestTimeout)
{
    private static readonly MethodInfo _request = typeof(RpcClient).GetMethod(nameof(RpcClient.Request))!;

    /// <summary>Each call of the initiator opens a new connection.</summary>
    public T CreateConnector<T>(ServerAddress serverAddress, IReadOnlyCollection<IRpcHandler> initialRpcHandlers) where T : class
    {
        var protocol = GetProtocol<T>(typeof(IRpcConnectionInitiator), typeof(IRpcConnectionProtocol), "No initiator found");
        var configuration = new ConnectionConfiguration(serverAddress, connectingTimeout, initialRpcHandlers);
        return ProtocolProxy.Create<T>((method, args) => rpcClient.Connect(protocol, method.Name, args, configuration));
    }

    public T CreateRequester<T>(ServerAddress serverAddress) where T : class
    {
        var protocol = GetProtocol<T>(typeof(IRpcRequestCaller), typeof(IRpcRequestProtocol), "No caller found");
        var configuration = new RequestConfiguration(serverAddress, connectingTimeout, requestTimeout);
        return ProtocolProxy.Create<T>((method, args) => _request
            .MakeGenericMethod(method.ReturnType.IsGenericType ? method.ReturnType.GetGenericArguments() : [typeof(object)])
            .Invoke(rpcClient, BindingFlags.DoNotWrapExceptions, null, [protocol, method.Name, args, configuration], null));
    }

    private static Type GetProtocol<T>(Type side, Type protocolKind, string notFoundMessage)
    {
        if (!typeof(T).IsInterface)
            throw new Exception("Protocol must be an interface");
        return typeof(T).IsAssignableTo(side) && typeof(T).DeclaringType is { } protocol && protocol.IsAssignableTo(protocolKind)
            ? protocol
            : throw new Exception(notFoundMessage) { Data = { ["Type"] = typeof(T).FullName } };
    }
}
