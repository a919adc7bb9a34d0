/*
 * Reports finished matches to the client as figures for one match, while the context holds the
 * running totals.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Stats;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void ReportMatchWon(RpcBatch batch, int ballsPotted, long softCurrencyEarned, bool clearTable);
        /// <summary>
        /// Passes neither earnings nor a clear table flag, so a loss can add only to the match and
        /// ball counts.
        /// </summary>
        void ReportMatchLose(RpcBatch batch, int ballsPotted);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ReportMatchWon(int ballsPotted, long softCurrencyEarned, bool clearTable);
        void ReportMatchLose(int ballsPotted);
    }
}

public sealed class ServerContext
{
    public long softCurrencyEarned;
    public int totalMatches;
    public int wonMatches;
    public int currentWinStreak;
    public int highestWinStreak;
    public int ballsPotted;
    public int clearTables;
}
