using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Network.Application.Server;

/// <summary>Lets clients in. It gives the new connection its handlers before it answers.</summary>
public interface IConnectionHandler : IEndpoint
{
    IAsyncOperation Connect(IRpcConnection connection, uint connectMethodHash, object?[] args);
}
