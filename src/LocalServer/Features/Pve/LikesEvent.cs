using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Pve.Events.LikesEvent;
using static Common.GameplayProtocols.Player.Pve.Events.LikesEvent.ServerContext;

namespace LocalServer.Features;

/// <summary>Trick shots earn likes. In the last chance, all that is left is collected at once.</summary>
public sealed class LikesEvent(LikesEvent.Config config) : RewardLineEvent(config), IServes<IServer>
{
    protected override Pushes pushes =>
        new(client.UpdateProgress, client.SetRewardCollected, client.SetLastWatchedTokensPreview, client.SetLastWatchedTokensProgress, client.MarkBadgeAsWatched);

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.pveLikesEvent = new() { state = Describe() };

    public void MarkBadgeAsWatched() => MarkAsWatched();

    public IAppliedGood[] CollectReward(int rewardIndex) => isInProgress ? Pay(rewardIndex) : throw new ProgressStoppedSoftProtocolExecption();

    public IAppliedGood[] CollectRewardsAndFinish() => state.phase == Phase.LastChance ? PayTheRest() : throw new ProgressStoppedSoftProtocolExecption();

    protected override int GetPoints(LevelEnded won) => won.end.likes;

    protected override void PushState()
    {
        switch (Describe())
        {
            case ProgressState progress:
                client.SetProgressState(progress);
                break;
            case LastChanceState lastChance:
                client.SetLastChanceState(lastChance);
                break;
            case FinishedState finished:
                client.SetFinishedState(finished);
                break;
            case InactiveState inactive:
                client.Finish(inactive);
                break;
        }
    }

    private IState Describe() => state.phase switch
    {
        Phase.Progress => Describe<ProgressState, Progress, Reward>(),
        Phase.LastChance => Describe<LastChanceState, Progress, Reward>(),
        Phase.Finished => Describe<FinishedState, Progress, Reward>(),
        _ => new InactiveState()
    };

    [ContentFile("Server/Pve/Likes")]
    public sealed record Config(string eventKey, int fromLevel, TimeSpan period, TimeSpan lastChance, Stage[] stages)
        : Rules(eventKey, fromLevel, period, lastChance, stages);
}
