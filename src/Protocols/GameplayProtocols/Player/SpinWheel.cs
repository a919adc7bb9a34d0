/*
 * Defines the spin wheel, with basic and premium variants that have their own prices and rewards.
 * The server state is either unavailable or available. SetAvailable brings the complete available
 * state to the client, and the Change calls then replace parts of it. Spins go the other way, and
 * each returns the applied good together with the position of the reward that was won.
 */
using System.Collections;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SpinWheel;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetAvailable(RpcBatch batch, AvailableServerStateContext availableServerStateContext);
        void ChangeNextRotationUtc(RpcBatch batch, DateTime nextRotationUtc);
        void ChangeFreeSpins(RpcBatch batch, int freeSpinCount);
        /// <summary>
        /// Both reward arrays travel together but prices do not, so this call can't change what a
        /// spin costs.
        /// </summary>
        void ChangeRewards(RpcBatch batch, Reward[] basicRewards, Reward[] premiumRewards);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetAvailable(AvailableServerStateContext availableServerStateContext);
        void ChangeNextRotationUtc(DateTime nextRotationUtc);
        void ChangeFreeSpins(int freeSpinCount);
        void ChangeRewards(Reward[] basicRewards, Reward[] premiumRewards);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Separate from the other basic spin, so the request itself says that a free spin is
        /// meant.
        /// </summary>
        IAsyncOperation<AppliedReward> SpinBasicWheelForFree();
        IAsyncOperation<AppliedReward> SpinBasicWheel();
        IAsyncOperation<AppliedReward> SpinPremiumWheel();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SpinBasicWheelForFree(RpcResult<AppliedReward> result);
        IEnumerator SpinBasicWheel(RpcResult<AppliedReward> result);
        IEnumerator SpinPremiumWheel(RpcResult<AppliedReward> result);
    }
}

public sealed class ServerContext
{
    public required BaseServerStateContext serverStateContext;
}

public abstract class BaseServerStateContext
{
    /// <summary>The total of club points at which the wheel unlocks.</summary>
    public int unlockRating;
}

public sealed class UnavailableServerStateContext : BaseServerStateContext;

/// <summary>
/// The index points into basicRewards or premiumRewards depending on which spin was requested, so a
/// caller must remember its request to read it.
/// </summary>
public sealed class AppliedReward
{
    public bool jackpot;

    /// <summary>Of the reward in the wheel that was spun.</summary>
    public int index;

    public required IAppliedGood appliedGood;
}

public sealed class AvailableServerStateContext : BaseServerStateContext
{
    public int freeSpinCount;
    public DateTime nextRotationUtc;
    public required WheelTicketPrice basicCost;
    public required Reward[] basicRewards;
    public required WheelTicketPrice premiumCost;
    public required Reward[] premiumRewards;
}

public sealed class Reward
{
    public bool jackpot;
    public required IClientGood clientGood;
}
