using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.GeneralProgressRewards;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.Serialization;
using RoadMap = Common.GameplayProtocols.Player.GeneralProgressRoadMap;

namespace LocalServer.Features;

/// <summary>Rewards for club points. What was reached once stays open, however the points fall.</summary>
[StoredAs("TrophyRoad")]
public sealed class GeneralProgressRewards(GeneralProgressRewards.Config config)
    : Feature<GeneralProgressRewards.State>, IServes<IServer>, IServes<RoadMap.IServer>, IHears<ClubPointsChanged>
{
    /// <summary>Features open by this, and never close: the client counts no reward behind a closed milestone.</summary>
    public int highestPoints => Math.Max(state.highestPoints, Get<Clubs>().totalPoints);

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void CatchUp()
    {
        var before = state.highestPoints;
        if (highestPoints == before)
            return;
        client.SetMaxAchievedPoints(state.highestPoints = highestPoints);
        foreach (var (index, _) in config.milestones.Index().Where(milestone => before < milestone.Item.points && IsOpen(milestone.Item)))
            client.SetRewardOpened(index);
    }

    public override void Fill(Snapshot snapshot)
    {
        snapshot.generalProgressRewards = new() { rewards = Array.ConvertAll(config.milestones, Describe), maxAchievedPoints = state.highestPoints };
        snapshot.generalProgressRoadMap = state.shown;
    }

    public void On(ClubPointsChanged changed) => CatchUp();

    public IAppliedGood CollectReward(int index)
    {
        var milestone = config.milestones.ElementAtOrDefault(index);
        Require(milestone != null && IsOpen(milestone) && state.collected.Add(milestone.points), "That reward doesn't wait");
        client.SetRewardCollected(index);
        return Get<Economy>().Grant(milestone.good);
    }

    public void UpdateLastShownPoints(int value) => state.shown.lastShownPoints = value;

    public void UpdateLastShownMaxProgressPoints(int value) => state.shown.lastShownMaxProgress = value;

    private bool IsOpen(Milestone milestone) => milestone.points <= state.highestPoints;

    private ServerContext.BaseReward Describe(Milestone milestone)
    {
        var good = Get<Economy>().Describe(milestone.good);
        return IsOpen(milestone)
            ? new ServerContext.AvailableReward { requiredPoints = milestone.points, good = good, isCollected = state.collected.Contains(milestone.points) }
            : new ServerContext.UnavailableReward { requiredPoints = milestone.points, good = good };
    }

    public sealed class State
    {
        public int highestPoints;

        /// <summary>By their points.</summary>
        public HashSet<int> collected = [];

        public RoadMap.ServerContext shown = new();
    }

    public sealed record Milestone(int points, IGoodConfig good);

    [ContentFile("Server/GeneralProgressRewards")]
    public sealed record Config(Milestone[] milestones) : IChecked
    {
        public void Check(Content content)
        {
            Content.Require(
                milestones is [{ points: > 0 }, ..] && Content.Rise(milestones.Select(milestone => milestone.points)),
                "there are milestones, and they rise");
            Content.Require(milestones.All(milestone => milestone.points != content.Get<SpinWheel.Config>().unlockPoints), "the wheel has its points to itself");
            Content.Require(!milestones.Any(milestone => milestone.good is LootBoxGoodConfig { clubIndex: null }), "each box has its club, as nothing renews them");
        }
    }
}
