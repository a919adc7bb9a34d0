using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.DailyCheckIn;
using Common.GameplayProtocols.Player.Goods;
using static Common.DataTypes.RewardState;

namespace LocalServer.Features;

/// <summary>
/// A reward for each day on which the player comes, and a gift for each full week; the first gift is a welcome.
/// An absence loses nothing. When all gifts are taken, it begins again.
/// </summary>
public sealed class DailyCheckIn(DailyCheckIn.Config config) : Feature<DailyCheckIn.State>, IServes<IServer>, IHears<ClubUnlocked>
{
    public bool isOpen => state.gifts.Length > 0;

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void CatchUp()
    {
        if (isOpen ? !(GetEnd(state.nextUtc, day) <= now) : !Get<Clubs>().IsUnlocked(config.clubIndex))
            return;
        state.isWatched = false;
        if (state.days.Contains(Locked))
        {
            client.UnlockNextMinorReward(UnlockNext(state.days));
            return;
        }
        (state.days, state.nextUtc) = (NewLine(config.days.Length), midnight);
        if (state.gifts.Contains(Locked))
        {
            client.SetNewRewardLine(Describe());
            return;
        }
        state.gifts = NewLine(config.gifts.Length);
        client.SetNewDailyCheckIn(Describe());
    }

    public override void Fill(Snapshot snapshot) =>
        snapshot.dailyCheckIn = new() { state = isOpen ? Describe() : new ServerContext.UnavailableState { requiredClubIndex = config.clubIndex } };

    public void On(ClubUnlocked unlocked)
    {
        if (isOpen && Describe() is var renewed)
            client.RefreshRewards(renewed.minorRewards, renewed.majorRewards);
        else
            CatchUp();
    }

    public void SetWatched()
    {
        Require(isOpen, "The check-in is locked");
        state.isWatched = true;
        client.SetWatched();
    }

    public IAppliedGood[] CollectMinorReward(int rewardIndex, AnalyticSource analyticSource)
    {
        Collect(state.days, rewardIndex);
        client.CollectMinorReward(rewardIndex);
        if (state.days.All(day => day == Collected))
            client.UnlockNextMajorReward(UnlockNext(state.gifts));
        return Get<Economy>().Grant(config.days[rewardIndex]);
    }

    public IAppliedGood CollectMajorReward(int rewardIndex)
    {
        Collect(state.gifts, rewardIndex);
        client.CollectMajorReward(rewardIndex);
        if (state.gifts.All(gift => gift == Collected))
            client.SetTimer(state.nextUtc = midnight);
        return Get<Economy>().Grant(config.gifts[rewardIndex]);
    }

    private static RewardState[] NewLine(int length) => [Unlocked, .. Enumerable.Repeat(Locked, length - 1)];

    private static void Collect(RewardState[] line, int index)
    {
        Require(line.ElementAtOrDefault(index) == Unlocked, "That reward doesn't wait");
        line[index] = Collected;
    }

    /// <summary>After the last of a line the calendar waits for the player.</summary>
    private DateTime? UnlockNext(RewardState[] line)
    {
        line[Array.IndexOf(line, Locked)] = Unlocked;
        return state.nextUtc = line.Contains(Locked) ? midnight : null;
    }

    private ServerContext.AvailableState Describe() => new()
    {
        nextRefreshUtc = state.nextUtc,
        minorRewards = [.. state.days.Zip(config.days, Describe)],
        majorRewards = [.. state.gifts.Zip(config.gifts, (gift, good) => Describe(gift, [good]))],
        isWatched = state.isWatched
    };

    private ServerContext.Reward Describe(RewardState rewardState, IGoodConfig[] goods) => new() { rewardState = rewardState, goods = Get<Economy>().Describe(goods) };

    public sealed class State
    {
        public RewardState[] days = [];
        public RewardState[] gifts = [];
        public DateTime? nextUtc;
        public bool isWatched;
    }

    [ContentFile("Server/DailyCheckIn")]
    public sealed record Config(int clubIndex, IGoodConfig[][] days, IGoodConfig[] gifts) : IChecked
    {
        public void Check(Content content) => Content.Require(
            days is [[_], [_], [_], [_], [_], [_], [_] or [_, _]] && gifts.Length == 5, "the screen has seven days of one good, the last of up to two, and five gifts");
    }
}
