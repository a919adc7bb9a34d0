using Common.DataTypes.Pve;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Pve.Events.TreasureEvent;
using static Common.GameplayProtocols.Player.Pve.Events.TreasureEvent.ServerContext;

namespace LocalServer.Features;

/// <summary>Each win moves a boat towards three chests.</summary>
public sealed class TreasureEvent(TreasureEvent.Config config) : RewardLineEvent(config), IServes<IServer>, IHears<ClubUnlocked>
{
    private readonly Dictionary<LevelDifficulty, int> _pointsForWin = config.pointsForWin;

    protected override Pushes pushes =>
        new(client.UpdateProgress, client.SetRewardCollected, client.SetLastWatchedTokensPreview, client.SetLastWatchedTokensProgress, client.MarkInfoAsWatched);

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.pveTreasureEvent = new() { state = Describe() };

    public void MarkInfoAsWatched() => MarkAsWatched();

    public IAppliedGood[] CollectReward(int rewardIndex) =>
        state.phase is Phase.Progress or Phase.LastChance ? Pay(rewardIndex) : throw new ProgressStoppedSoftProtocolExecption();

    public void On(ClubUnlocked unlocked)
    {
        if (state.phase != Phase.Inactive)
            client.UpdateRewards(DescribeRewards<Reward>());
    }

    protected override int GetPoints(LevelEnded won) => _pointsForWin[won.level.difficulty];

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

    [ContentFile("Server/Pve/Treasure")]
    public sealed record Config(string eventKey, int fromLevel, TimeSpan period, TimeSpan lastChance, Stage[] stages, Dictionary<LevelDifficulty, int> pointsForWin)
        : Rules(eventKey, fromLevel, period, lastChance, stages)
    {
        public override void Check(Content content)
        {
            base.Check(content);
            Content.Require(stages.Length == 3, "the island has three chests");
            Content.Require(Enum.GetValues<LevelDifficulty>().All(pointsForWin.ContainsKey));
        }
    }
}
