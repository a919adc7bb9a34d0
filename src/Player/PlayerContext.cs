using System.Collections;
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

/// <summary>Counts the pushes that have been applied.</summary>
internal sealed class PushCounter(IProcessor processor) : IProcessor
{
    public int count { get; private set; }

    public IProcessHandler StartProcess(Func<IEnumerator> push, Action<Exception>? onException) => processor.StartProcess(() => Count(push), onException);

    private IEnumerator Count(Func<IEnumerator> push)
    {
        yield return push();
        count++;
    }
}

public static class PlayerRevisions
{
    /// <summary>Takes notice of the change too, so that the next answer is about what follows.</summary>
    public static bool HasChangedSince(this IPlayer player, ref int revision)
    {
        var hasChanged = revision != player.revision;
        revision = player.revision;
        return hasChanged;
    }
}
