namespace QuarnMobile.Network.Application;

using AsyncOperation = AsyncOperation.AsyncOperation;

internal sealed class ConnectOperation(IRpcConnection connection) : AsyncOperation, IConnectOperation
{
    public IRpcConnection connection { get; } = connection;
}
