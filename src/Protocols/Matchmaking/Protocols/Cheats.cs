/*
 * Lets a client force the end of a match for testing, choosing the reason and the outcome. The
 * sender's operation yields no value, only completion.
 */
using System.Collections;
using Common.DataTypes;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.Matchmaking.Protocols.Cheats;

public interface IReliableServer : IRpcProtocol<IReliableServer.ISender, IReliableServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation ForcedFinishMatch(ForcedFinishMatchContext forcedFinishMatchContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ForcedFinishMatch(ForcedFinishMatchContext forcedFinishMatchContext);
    }
}

public sealed class ForcedFinishMatchContext
{
    public MatchFinishReason matchFinishReason;
    public bool isWin;
    /// <summary>
    /// Null when no play history is supplied; the counters inside cannot show that, as zero is also
    /// a real count.
    /// </summary>
    public History? history;

    public sealed class History
    {
        public int pocketedBalls;
        public int attempts;
    }
}
