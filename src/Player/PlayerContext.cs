using QuarnMobile.Monitoring.Log;
using QuarnMobile.Network.Application;
using QuarnMobile.Processes;

namespace Client.Player;

/// <summary>What every module is built with.</summary>
/// <param name="rpcsProcessor">Applies the pushes of all modules, one after another.</param>
public sealed record PlayerContext(IProcessor rpcsProcessor, IRpcConnection rpcConnection, ILogger logger)
{
    public T GetSender<T>() where T : class => rpcConnection.GetSender<T>();
}

/// <summary>The base of a module that the server pushes to. It implements the protocol's receiver, and listens from its construction on.</summary>
public abstract class ServerRpcHandler<TClient> : BaseRpcHandler<TClient>
{
    protected ServerRpcHandler(PlayerContext context) : base(context.rpcsProcessor) => context.rpcConnection.handlers.Add(this, forbidden: false);
}
