/*
 * A club's avatar reward moves from reached to collected. ClubPointsChanged marks a club as
 * reached when it is full, and Collect later grants the avatar and marks it collected. Nothing
 * here takes an index out of either list, which is what makes the reward a single one.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.ClubMaxProgressRewards;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.Serialization;

namespace LocalServer.Features;

/// <summary>The avatar for filling a club with points, once in a lifetime.</summary>
[StoredAs("ClubRewards")]
public sealed class ClubMaxProgressRewards(Clubs.Config config) : Feature<ClubMaxProgressRewards.State>, IServes<IServer>, IHears<ClubPointsChanged>
{
    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.clubMaxProgressRewards = new()
    {
        clubRewards = Array.ConvertAll(config.clubs, club => new ServerContext.Rewards { avatar = (AvatarClientGood)Get<Economy>().Describe(GetReward(club)) }),
        reachedClubIndexes = state.reached,
        collectedClubIndexes = state.collected
    };

    public void On(ClubPointsChanged change)
    {
        // A club that drops below full and fills again is already listed, so it is not announced
        // twice.
        if (!Get<Clubs>().IsFull(change.clubIndex) || state.reached.Contains(change.clubIndex))
            return;
        state.reached.Add(change.clubIndex);
        client.RewardsReached(change.clubIndex);
    }

    public IAppliedGood[] Collect(int clubIndex)
    {
        // Only indexes that On has listed pass, so the lookup in config.clubs below is not reached
        // with an arbitrary number.
        Require(state.reached.Contains(clubIndex) && !state.collected.Contains(clubIndex));
        var avatar = Get<Economy>().Grant(GetReward(config.clubs[clubIndex]));
        state.collected.Add(clubIndex);
        client.RewardsCollected(clubIndex);
        return [avatar];
    }

    private static AvatarGoodConfig GetReward(Club club) => new(club.avatarKey);

    public sealed class State
    {
        public List<int> reached = [];
        public List<int> collected = [];
    }
}
