/*
 * Defines the calls and state of a table event in which attempts, paid for with free or paid
 * tokens, win rewards. The client starts an attempt, reports its outcome as a BaseAttemptResult
 * and later asks for its rewards, while calls in the other direction change the availability,
 * rotation time and table progress that the client holds. The state is either unavailable, with
 * only the unlock rating, or available, with costs, prices and an optional table. Sender and
 * receiver methods are paired by name and must be changed together.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.BullsEye;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetAvailable(RpcBatch batch, AvailableServerStateContext availableServerStateContext);
        void ChangeNextRotationUtc(RpcBatch batch, DateTime nextRotationUtc);
        /// <summary>
        /// Sends the whole progress, not a difference, and null says that there is no table in
        /// progress.
        /// </summary>
        void ChangeTableProgress(RpcBatch batch, AvailableServerStateContext.TableProgress? tableProgress);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetAvailable(AvailableServerStateContext availableServerStateContext);
        void ChangeNextRotationUtc(DateTime nextRotationUtc);
        void ChangeTableProgress(AvailableServerStateContext.TableProgress? tableProgress);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Sends no cost; the client can read the price of an attempt from freeTokensAttemptCost in
        /// the available state.
        /// </summary>
        IAsyncOperation StartFreeAttempt();
        IAsyncOperation StartPaidAttempt();
        IAsyncOperation<IAppliedGood> ApplyBoughtPaidToken();
        /// <summary>
        /// One call serves both ends of a session: true marks it as running, false as over.
        /// </summary>
        IAsyncOperation SetSessionInProcess(bool inProcess);
        IAsyncOperation ApplyAttemptResult(BaseAttemptResult attemptResult);
        IAsyncOperation<IAppliedGood[]> ConsumeRewards();
        IAsyncOperation<IAppliedGood[]> ConsumeDeferredRewards();
        IAsyncOperation ResetTable();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator StartFreeAttempt();
        IEnumerator StartPaidAttempt();
        IEnumerator ApplyBoughtPaidToken(RpcResult<IAppliedGood> result);
        IEnumerator SetSessionInProcess(bool inProcess);
        /// <summary>
        /// The outcome comes from the caller, and its concrete class tells success from failure;
        /// only a success has an index.
        /// </summary>
        IEnumerator ApplyAttemptResult(BaseAttemptResult attemptResult);
        IEnumerator ConsumeRewards(RpcResult<IAppliedGood[]> result);
        IEnumerator ConsumeDeferredRewards(RpcResult<IAppliedGood[]> result);
        IEnumerator ResetTable();
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Test for the concrete class before reading more than unlockRating, as the unavailable state
    /// has nothing else.
    /// </summary>
    public required BaseServerStateContext serverStateContext;
}

public abstract class BaseAttemptResult;

public sealed class SuccessAttemptResult : BaseAttemptResult
{
    /// <summary>Of the reward that was hit.</summary>
    public int knockedOutIndex;
}

public sealed class FailedAttemptResult : BaseAttemptResult;

public abstract class BaseServerStateContext
{
    /// <summary>The total of club points at which the event unlocks.</summary>
    public int unlockRating;
}

public sealed class UnavailableServerStateContext : BaseServerStateContext;

public sealed class AvailableServerStateContext : BaseServerStateContext
{
    public DateTime nextRotationUtc;
    public int freeTokensAttemptCost;
    public int paidTokensAttemptCost;
    /// <summary>
    /// Null while no table is in progress, so check it before reading rewards.
    /// </summary>
    public TableProgress? tableProgress;
    public required IapClientPrice paidTokensPrice;
    public int buyTokensAmount;

    public sealed class TableProgress
    {
        public int tableIndex;
        public required BaseRewards rewards;
        /// <summary>
        /// Kept apart from rewards, with its own goods, so these entries do not depend on the
        /// indexes of the current table.
        /// </summary>
        public required UncollectedReward[] uncollectedRewards;
    }

    public abstract class BaseRewards
    {
        public required IClientGood[] rewardGoods;
    }

    public sealed class FreeRewards : BaseRewards;

    /// <summary>
    /// The flags run in step with the inherited rewardGoods, so both arrays need the same length
    /// and order. With three goods and collected set to true, false, true, only the good at index 1
    /// is still to be won.
    /// </summary>
    public sealed class PaidRewards : BaseRewards
    {
        /// <summary>Whether each of the goods has been won.</summary>
        public required bool[] collected;
    }

    public sealed class UncollectedReward
    {
        public required IClientGood rewardGood;
        public bool isFree;
    }
}
