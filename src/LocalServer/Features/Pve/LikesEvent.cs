/*
 * Connects the likes event to its protocol, while the stages, phases and payments are handled by
 * RewardLineEvent. Likes arrive through GetPoints from an ended level, and the client collects
 * them as rewards, one by one or all together depending on the phase.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Pve.Events.LikesEvent;
using static Common.GameplayProtocols.Player.Pve.Events.LikesEvent.ServerContext;
using static LocalServer.Features.RewardLineEvent;

namespace LocalServer.Features;

/// <summary>Trick shots earn likes. In the last chance, all that is left is collected at once.</summary>
public sealed class LikesEvent(LikesEvent.Config config) : RewardLineEvent<ProgressState, LastChanceState, FinishedState, Progress, Reward>(config), IServes<IServer>
{
    protected override Pushes pushes => new(
        client.SetProgressState, client.SetLastChanceState, client.SetFinishedState, () => client.Finish(new()),
        client.UpdateProgress, client.SetRewardCollected, client.SetLastWatchedTokensPreview, client.SetLastWatchedTokensProgress, client.MarkBadgeAsWatched);

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    /// <summary>
    /// Describe gives null when there is no state to show, and the client is then told that the
    /// event is inactive.
    /// </summary>
    public override void Fill(Snapshot snapshot) => snapshot.pveLikesEvent = new() { state = (IState?)Describe() ?? new InactiveState() };

    public void MarkBadgeAsWatched() => MarkAsWatched();

    public IAppliedGood[] CollectReward(int rewardIndex) => isInProgress ? Pay(rewardIndex) : throw new ProgressStoppedSoftProtocolExecption();

    /// <summary>
    /// The two ways to collect exclude each other: single rewards need the event in progress, this
    /// needs the last chance, and otherwise both throw.
    /// </summary>
    public IAppliedGood[] CollectRewardsAndFinish() => state.phase == Phase.LastChance ? PayTheRest() : throw new ProgressStoppedSoftProtocolExecption();

    /// <summary>
    /// Already capped at mostLikes by WriteMatchResult, and 0 if the match was entered and lost.
    /// </summary>
    protected override int GetPoints(LevelEnded won) => won.end.likes;

    [ContentFile("Server/Pve/Likes")]
    public sealed record Config(string eventKey, int fromLevel, TimeSpan period, TimeSpan lastChance, Stage[] stages)
        : Rules(eventKey, fromLevel, period, lastChance, stages);
}
