/*
 * Covers how assistants gain points, unlock stages and give rewards. IClient pushes added points,
 * unlocks, claims and new stages, while IServer lets the client claim a reward by index and record
 * the points last watched. An assistant's stages and ability are present even while it is locked;
 * points and claims live in State, which appears on unlocking. Abilities and applied rewards are
 * told apart by their runtime type.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AssistantsProgression;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Sends the points gained, not the new total, unlike SetLastWatchedPoints below, which
        /// sends an absolute value.
        /// </summary>
        void AssistantPointsAdded(RpcBatch batch, string assistantKey, int addedPoints);
        void AssistantUnlocked(RpcBatch batch, string assistantKey, AssistantServerContext.State assistantServerContextState);
        void RewardClaimed(RpcBatch batch, string assistantKey, int rewardIndex);
        /// <summary>
        /// Replaces nothing by index: the stages come as whole arrays under the assistant's key.
        /// </summary>
        void UpdateStages(RpcBatch batch, Dictionary<string, AssistantServerContext.Stage[]> stages);
        void SetLastWatchedPoints(RpcBatch batch, string assistantKey, int points);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AssistantPointsAdded(string assistantKey, int addedPoints);
        void AssistantUnlocked(string assistantKey, AssistantServerContext.State assistantServerContextState);
        void RewardClaimed(string assistantKey, int rewardIndex);
        void UpdateStages(Dictionary<string, AssistantServerContext.Stage[]> stages);
        void SetLastWatchedPoints(string assistantKey, int points);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedReward> ClaimReward(string assistantKey, int rewardIndex);
        IAsyncOperation SetLastWatchedPoints(string assistantKey, int points);
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// The iterator has no return value of its own, so the applied reward is passed back
        /// through result.
        /// </summary>
        IEnumerator ClaimReward(RpcResult<IAppliedReward> result, string assistantKey, int rewardIndex);
        IEnumerator SetLastWatchedPoints(string assistantKey, int points);
    }
}

public sealed class ServerContext
{
    public required Dictionary<string, AssistantServerContext> assistants;
}

/// <summary>
/// The key is common to the abilities, while a strength is declared in the subclasses that need
/// one; WithoutAbility stands in for null.
/// </summary>
public abstract class BaseAbility
{
    public required string abilityKey;
}

public sealed class WithoutAbility : BaseAbility;

public sealed class AdditionalPercentVictoryPointsAbility : BaseAbility
{
    public float value;
}

public sealed class NotLosingPercentBetPointsWhenDefeatAbility : BaseAbility
{
    public float value;
}

public sealed class AdditionalPercentVictoryClubPointsAbility : BaseAbility
{
    public float value;
}

public sealed class NotLosingPercentClubPointsWhenDefeatAbility : BaseAbility
{
    public float value;
}

public sealed class SlotLootBoxAccelerationAbility : BaseAbility
{
    public float value;
}

public sealed class AdditionalFreeClubMatchLootBoxAbility : BaseAbility;

/// <summary>
/// Has no members, so a consumer must test for the concrete type, such as GoodAppliedReward, to
/// reach the content.
/// </summary>
public interface IAppliedReward;

public sealed class AssistantServerContext
{
    /// <summary>None until the assistant is unlocked.</summary>
    public State? state;

    public required Stage[] stages;
    public required BaseAbility ability;

    public sealed class State
    {
        public int points;
        public int lastWatchedPoints;
        /// <summary>
        /// As a set, it holds a claimed index once even if it is added again.
        /// </summary>
        public required HashSet<int> rewardsClaimedIndexes;
    }

    public sealed class Stage
    {
        public int pointsToUnlock;
        public required IClientGood reward;
    }
}

public sealed class GoodAppliedReward : IAppliedReward
{
    public required IAppliedGood appliedGood;
}
