/*
 * Tracks each assistant's points, stages and claimed rewards on the client. Queries read the
 * shared server context, while ClaimReward and SetLastWatchedPoints only send requests and leave
 * that context untouched. It changes when the server calls the receiver methods, which write first
 * and then raise an event where there is one, so handlers read the new values. An assistant's
 * progression state can be null until AssistantUnlocked fills it, so check HasProgression before
 * asking for points or claims.
 */
using Common.GameplayProtocols.Player.AssistantsProgression;
using QuarnMobile.Processes;
using static Common.GameplayProtocols.Player.AssistantsProgression.AssistantServerContext;

namespace Client.Player.AssistantsProgression;

/// <summary>Ability and stages are known of every assistant; points and claims only of those with a progression.</summary>
public interface IModel
{
    bool HasProgression(string assistantKey);
    int GetPoints(string assistantKey);
    int GetLastWatchedPoints(string assistantKey);
    BaseAbility GetAbility(string assistantKey);
    Stage[] GetStages(string assistantKey);
    bool IsRewardClaimed(string assistantKey, int rewardIndex);
    int GetRewardsClaimedCount(string assistantKey);

    string GetAbilityKey(string assistantKey) => GetAbility(assistantKey).abilityKey;
    /// <summary>
    /// Takes the last stage as the highest, so stages must be in ascending order of pointsToUnlock;
    /// an empty array throws here.
    /// </summary>
    int GetMaxPoints(string assistantKey) => GetStages(assistantKey)[^1].pointsToUnlock;
    int GetPointsToMax(string assistantKey) => GetMaxPoints(assistantKey) - GetPoints(assistantKey);
    bool IsMaxPointsReached(string assistantKey) => GetPointsToMax(assistantKey) == 0;

    /// <summary>
    /// Counts thresholds at or below the current points: with stages at 10, 20 and 30, a player
    /// with 20 points has reached 2. The HasProgression check keeps GetPoints from touching a null
    /// state.
    /// </summary>
    int CountReachedStages(string assistantKey) =>
        HasProgression(assistantKey) ? GetStages(assistantKey).Count(stage => stage.pointsToUnlock <= GetPoints(assistantKey)) : 0;

    /// <summary>
    /// Reached stages are taken to be the first ones in the array, so their indexes double as
    /// reward indexes. Without a progression the range is empty and IsRewardClaimed is not called.
    /// </summary>
    bool HasRewardToClaim(string assistantKey) => Enumerable.Range(0, CountReachedStages(assistantKey)).Any(index => !IsRewardClaimed(assistantKey, index));

    /// <summary>
    /// The number of reached stages is also the index of the first unreached one. With stages at
    /// 10, 20 and 30, 20 points give index 2 and so 30; at 30 points index 3 is out of range and
    /// the maximum, 30, is returned.
    /// </summary>
    int GetNextRewardPointsToUnlock(string assistantKey) =>
        GetStages(assistantKey).ElementAtOrDefault(CountReachedStages(assistantKey))?.pointsToUnlock ?? GetMaxPoints(assistantKey);

    /// <summary>
    /// With no stage reached the index is -1, for which ElementAtOrDefault gives null, so the
    /// result is 0.
    /// </summary>
    int GetCurrentRewardPointsToUnlock(string assistantKey) =>
        GetStages(assistantKey).ElementAtOrDefault(CountReachedStages(assistantKey) - 1)?.pointsToUnlock ?? 0;
}

public interface IController
{
    /// <summary>A refusal means that we and the server disagree: it ends the session, and the operation never finishes.</summary>
    IAsyncOperation<IAppliedReward> ClaimReward(string assistantKey, int rewardIndex);

    IAsyncOperation SetLastWatchedPoints(string assistantKey, int points);
}

public interface IEvents
{
    event Action<string>? onAssistantUnlocked;
    event Action<string>? onAssistantPointsAdded;
    event Action<string, int>? onAssistantRewardClaimed;
    event Action? onRewardsUpdated;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state, IProcessor parallelProcessor)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<string>? onAssistantUnlocked;
    public event Action<string>? onAssistantPointsAdded;
    public event Action<string, int>? onAssistantRewardClaimed;
    public event Action? onRewardsUpdated;

    public bool HasProgression(string assistantKey) => state.assistants[assistantKey].state != null;

    public int GetPoints(string assistantKey) => Of(assistantKey).points;

    public int GetLastWatchedPoints(string assistantKey) => Of(assistantKey).lastWatchedPoints;

    public BaseAbility GetAbility(string assistantKey) => state.assistants[assistantKey].ability;

    public Stage[] GetStages(string assistantKey) => state.assistants[assistantKey].stages;

    public bool IsRewardClaimed(string assistantKey, int rewardIndex) => Of(assistantKey).rewardsClaimedIndexes.Contains(rewardIndex);

    public int GetRewardsClaimedCount(string assistantKey) => Of(assistantKey).rewardsClaimedIndexes.Count;

    public IAsyncOperation SetLastWatchedPoints(string assistantKey, int points) => _server.SetLastWatchedPoints(assistantKey, points);

    /// <summary>
    /// The request goes in as a lambda, so it is sent when the processor invokes it. The claimed
    /// index is recorded by the RewardClaimed callback, not here.
    /// </summary>
    public IAsyncOperation<IAppliedReward> ClaimReward(string assistantKey, int rewardIndex) =>
        parallelProcessor.Claim(() => _server.ClaimReward(assistantKey, rewardIndex), "Claim assistant reward unhandled error");

    void IClient.IReceiver.AssistantPointsAdded(string assistantKey, int addedPoints)
    {
        Of(assistantKey).points += addedPoints;
        onAssistantPointsAdded?.Invoke(assistantKey);
    }

    void IClient.IReceiver.AssistantUnlocked(string assistantKey, State assistantServerContextState)
    {
        state.assistants[assistantKey].state = assistantServerContextState;
        onAssistantUnlocked?.Invoke(assistantKey);
    }

    void IClient.IReceiver.RewardClaimed(string assistantKey, int rewardIndex)
    {
        Of(assistantKey).rewardsClaimedIndexes.Add(rewardIndex);
        onAssistantRewardClaimed?.Invoke(assistantKey, rewardIndex);
    }

    /// <summary>
    /// Replaces stages only for the assistants named in the dictionary, each of which must already
    /// be known, and raises a single event once all are in place.
    /// </summary>
    void IClient.IReceiver.UpdateStages(Dictionary<string, Stage[]> stages)
    {
        foreach (var (assistantKey, newStages) in stages)
            state.assistants[assistantKey].stages = newStages;
        onRewardsUpdated?.Invoke();
    }

    /// <summary>
    /// Raises no event, so a view showing this value has to read it again itself.
    /// </summary>
    void IClient.IReceiver.SetLastWatchedPoints(string assistantKey, int points) => Of(assistantKey).lastWatchedPoints = points;

    /// <summary>
    /// The null-forgiving operator only silences the compiler: for an assistant without a
    /// progression this returns null and the caller's member access throws.
    /// </summary>
    private State Of(string assistantKey) => state.assistants[assistantKey].state!;
}
