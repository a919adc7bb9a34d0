using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.NewestLeagues;
using Member = Common.GameplayProtocols.Player.NewestLeagues.BaseLeagueData.LeaderBoard.MemberData;

namespace LocalServer.Features;

/// <summary>A week of won chips against house bots, which ends a league higher, a league lower or where it began.</summary>
public sealed partial class Leagues(LeaguesConfig config) : Feature<Leagues.State>,
    IServes<IServer>, IServes<IParallelServer>, IHears<ClubPointsChanged>, IHears<ClubMatchSettled>, IHasPerks, IShowsInMatches
{
    public int index => state.leagueIndex ?? MatchProfile.NoLeague;
    public IEnumerable<Wire.LeaguesPerks.BasePerk> perks => state.leagueIndex == null ? [] : league.perks;

    private LeaguesConfig.League league => config.leagues[index];
    private int missingClubPoints => Math.Max(0, config.requiredClubPoints - Get<Clubs>().totalPoints);
    private bool isEntranceOpen => now < config.schedule.GetFinish(config.schedule.GetIndex(now)) - config.entranceLock;
    private Entry activeEntry => config.isOn && state.entry is { } entry && now < entry.division.finishUtc ? entry : throw new EventIsNotActiveProtocolException();

    public override void CatchUp() => Advance(mayJoin: account.isConnected);

    public override void OnLogin() => Advance(mayJoin: true);

    /// <summary>Whoever rises from the beginners' league needs no club points for this one.</summary>
    public void Open()
    {
        state.leagueIndex ??= 0;
        Advance(mayJoin: true);
    }

    public void Fill(Profile profile) => profile.leagueIndex = index;

    public void On(ClubPointsChanged changed) => CatchUp();

    public void On(ClubMatchSettled settled) => AddPoints(settled.settlement.wonChips);

    public long GetCurrentPlaceNumber() => Divisions.GetPlace(GetBots(activeEntry, now), activeEntry.points);

    public CurrentLeagueData GetCurrentLeagueLeaderBoardData() =>
        Get<Divisions>().Rank(GetBots(activeEntry, now), activeEntry.points, activeEntry.hasShield, index, league.listed);

    public TopLeagueData GetTopLeagueLeaderBoardData() => activeEntry.division.leagueIndex == config.topIndex
        ? new() { leaderBoard = GetCurrentLeagueLeaderBoardData().leaderBoard }
        : new() { leaderBoard = ListTopLeague() };

    /// <summary>This week's best, as all see them who aren't among them.</summary>
    public BaseLeagueData.LeaderBoard ListTopLeague()
    {
        var (week, top) = (config.schedule.GetIndex(now), config.leagues[^1]);
        var division = CreateDivision(seed: week, config.topIndex, week) with { createdUtc = DateTime.MinValue };
        return Divisions.List(Get<Divisions>().Play(division, top, top.members, now), config.topIndex, top.listed);
    }

    public IAppliedGood[] ApplyResult() => Claim(isForced: false);

    public IAppliedGood[] ApplyForcePromoteResult() => Claim(isForced: true);

    [Cheat]
    public void LeaguesRegisterPlayer(string scheduleKey)
    {
        Require(config.isOn, "The leagues are switched off");
        Open();
    }

    [Cheat]
    public void LeaguesAddPlayerProgress(string scheduleKey, long pointsDelta)
    {
        Require(state.entry != null, "The player is in no league this week");
        Require(pointsDelta is > 0 and <= int.MaxValue, "That is no sensible number of points");
        AddPoints(pointsDelta);
    }

    // Points alone are not told: a new state would close the client's screen and make it forget the place.
    private void AddPoints(long points)
    {
        if (!config.isOn || state.entry is not { } entry || now >= entry.division.finishUtc)
            return;
        entry.points += points;
        if (index == config.topIndex || entry.points < league.mark)
            return;
        (state.entry, state.result) = (null, new(entry, place: 1, index + 1, isForced: true));
        Tell();
    }

    /// <param name="hasShield">Should the player join now; it never outlasts its week.</param>
    private void Advance(bool mayJoin, bool hasShield = false)
    {
        if (config.isOn)
        {
            if (state.leagueIndex == null && missingClubPoints == 0 && !account.All<IHoldsBack<Leagues>>().Any(other => other.isHoldingBack))
                state.leagueIndex = 0;
            // joined while the clock was wrong
            if (state.entry is { } early && early.division.startUtc > now)
                state.entry = early with { division = CreateDivision(random.Next(), index, config.schedule.GetIndex(now)) };
            if (state.entry is { } entry && now >= entry.division.finishUtc + (entry.points > 0 ? config.resultDelay : TimeSpan.Zero))
                (state.entry, state.result) = (null, entry.points > 0 ? Judge(entry) : null);
            if (mayJoin && state is { leagueIndex: not null, entry: null, result: null })
                TryJoin(hasShield);
        }

        Tell();
    }

    private void TryJoin(bool hasShield)
    {
        if (isEntranceOpen)
            state.entry = new(CreateDivision(random.Next(), index, config.schedule.GetIndex(now)), hasShield, Get<Clubs>().maxUnlockedClubIndex);
    }

    private Division CreateDivision(int seed, int leagueIndex, int week) => new(seed, leagueIndex, config.schedule.GetStart(week), config.schedule.GetFinish(week), now);

    private Member[] GetBots(Entry entry, DateTime time) => Get<Divisions>().Play(entry.division, league, league.members - 1, time);

    private Result Judge(Entry entry)
    {
        var place = Divisions.GetPlace(GetBots(entry, entry.division.finishUtc), entry.points);
        var step = place <= league.riseUpTo ? 1 : place >= league.fallFrom && !entry.hasShield ? -1 : 0;
        return new(entry, place, index + step, isForced: false);
    }

    // Any refusal would restart the client, so a repeated claim simply brings nothing.
    private IAppliedGood[] Claim(bool isForced)
    {
        if (state.result is not { } result || result.isForced != isForced)
            return [];
        var goods = league.rewards.GetGoods(result.place);
        (state.result, state.leagueIndex) = (null, result.newLeagueIndex);
        var applied = Get<Economy>().Grant(goods, result.entry.clubIndex);
        Push<Wire.LeaguesPerks.IClient.IReceiver>().ChangeLeaguePerksLevelIndex(index);
        Advance(mayJoin: true, hasShield: isForced && now < result.entry.division.finishUtc);
        return applied;
    }

    /// <param name="hasShield">Against demotion, after a promotion in mid-week.</param>
    /// <param name="clubIndex">Of the boxes among the rewards, which the client is told only once a week.</param>
    public sealed record Entry(Division division, bool hasShield, int clubIndex)
    {
        public long points;
    }

    /// <param name="isForced">The mark was reached before the week's end.</param>
    public sealed record Result(Entry entry, long place, int newLeagueIndex, bool isForced);

    public sealed class State
    {
        /// <summary>None until the leagues open. It stays the old one while a result waits.</summary>
        public int? leagueIndex;

        public Entry? entry;
        public Result? result;

        /// <summary>What the client was last told.</summary>
        public Stand? told;
    }
}
