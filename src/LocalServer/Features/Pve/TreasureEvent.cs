using Common.DataTypes.Pve;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Pve.Events.TreasureEvent;
using static Common.GameplayProtocols.Player.Pve.Events.TreasureEvent.ServerContext;
using static LocalServer.Features.RewardLineEvent;

namespace LocalServer.Features;

/// <summary>Each win moves a boat towards three chests.</summary>
public sealed class TreasureEvent(TreasureEvent.Config config)
    : RewardLineEvent<ProgressState, LastChanceState, FinishedState, Progress, Reward>(config), IServes<IServer>, IHears<ClubUnlocked>
{
    private readonly Dictionary<LevelDifficulty, int> _pointsForWin = config.pointsForWin;

    protected override Pushes pushes => new(
        client.SetProgressState, client.SetLastChanceState, client.SetFinishedState, () => client.Finish(new()),
        client.UpdateProgress, client.SetRewardCollected, client.SetLastWatchedTokensPreview, client.SetLastWatchedTokensProgress, client.MarkInfoAsWatched);

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.pveTreasureEvent = new() { state = (IState?)Describe() ?? new InactiveState() };

    public void MarkInfoAsWatched() => MarkAsWatched();

    public IAppliedGood[] CollectReward(int rewardIndex) =>
        state.phase is Phase.Progress or Phase.LastChance ? Pay(rewardIndex) : throw new ProgressStoppedSoftProtocolExecption();

    public void On(ClubUnlocked unlocked)
    {
        if (state.phase != Phase.Inactive)
            client.UpdateRewards(DescribeRewards());
    }

    protected override int GetPoints(LevelEnded won) => _pointsForWin[won.level.difficulty];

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
