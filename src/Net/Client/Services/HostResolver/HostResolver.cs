using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Transport;
using QuarnMobile.Processes;

namespace Client.Services.HostResolver;

/// <summary>Looks a host up once, from the start.</summary>
public sealed class HostResolver(IProcessor parallelProcessor, Host host)
{
    public IAsyncOperation<ServerAddress> operation { get; } = parallelProcessor.StartAsyncOperation<ServerAddress>(host.ResolveHost);
}
