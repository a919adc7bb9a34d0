/*
 * Gives the client the server's UTC time. Setting and refining carry the same kind of value, so
 * only the method called tells them apart.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Timer;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetServerTime(RpcBatch batch, DateTime utcNow);
        void RefineTime(RpcBatch batch, DateTime utcNow);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetServerTime(DateTime utcNow);
        void RefineTime(DateTime utcNow);
    }
}

public sealed class ServerContext
{
    public DateTime utcNow;
}
