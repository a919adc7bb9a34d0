/*
 * Tells the client that a club match was finished; the message carries no total, while
 * ServerContext holds the count as a number.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClubMatchCounter;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void ReportClubMatchFinished(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ReportClubMatchFinished();
    }
}

public sealed class ServerContext
{
    public int matchesFinished;
}
