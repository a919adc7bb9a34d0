using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Network.Application;

/// <summary>Finishes when the server has let the connection in.</summary>
public interface IConnectOperation : IAsyncOperation
{
    IRpcConnection connection { get; }
}
