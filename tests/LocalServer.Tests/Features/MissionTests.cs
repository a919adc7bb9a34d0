/*
 * Checks how missions are drawn, counted, paid and swapped. The constructor gives the player 15
 * points in the first club and logs in, after which the missions are active. Counting tests put
 * hand-made missions in place with Create and Hold, let the server count a match or a payment, and
 * compare progress or pushes; the others look at what the server draws by itself as time passes.
 * Reading state logs in again, so it can itself trigger work that a login does.
 */
using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player;
using Common.GameplayProtocols.Player.Missions;
using QuarnMobile.MathHelpers;
using static Common.GameplayProtocols.Player.ClubMatch.MatchResultClientContext;
using static Common.GameplayProtocols.Player.Missions.ServerContext;
using static Common.GameplayProtocols.Player.SeasonCore.ServerContext;

namespace LocalServer.Tests.Features;

public sealed class MissionTests : IDisposable
{
    private readonly TestServer _test = new();
    private readonly TestPlayer _player;

    public MissionTests()
    {
        _player = _test.Join();
        _player.OnServer(account => account.Get<Clubs>().SetClubPoints(0, 15));
        _player.LogIn();
    }

    /// <summary>
    /// Logs in on each read and returns a new snapshot. Keep it in a local when several checks must
    /// look at the same missions.
    /// </summary>
    private ActiveState state => _player.LogIn().missions.activeState!;

    /// <summary>Breaks with one ball, pots two more and fouls; runs out of time; pots two with another cue.</summary>
    private static MatchReport win => new(isWon: true)
    {
        moves =
        [
            new() { order = 0, attempts = [Hit("oak", [1]), Hit("oak", [2, 3], TrickShot.BankShot), Hit("oak", [], fall: FallReason.CueBallPocketed)] },
            new() { order = 2, attempts = [Hit("", [], fall: FallReason.TimeOut)] },
            new() { order = 4, attempts = [Hit("ash", [4]), Hit("ash", [8])] }
        ]
    };

    public void Dispose() => _test.Dispose();

    /// <summary>
    /// The match is played in club 2, so missions asking for club 1 or 2 count it and the one
    /// asking for club 3 does not. Five balls fall in all, three of them in the first move. Six
    /// attempts are made, but the one that timed out is no hit, which leaves five. A best-move
    /// mission takes the higher value: 2 rises to 3, while 4 stays.
    /// </summary>
    [Fact]
    public void EachKindCountsItsPartOfAMatch()
    {
        (BaseClientMission mission, int progress)[] cases =
        [
            (Create<WinMatchesClientMission>(), 1),
            (Create<WinMatchesOnMaxUnlockedClubClientMission>(mission => mission.clubIndex = 1), 1),
            (Create<PlayMatchesOnMaxUnlockedClubClientMission>(mission => mission.clubIndex = 3), 0),
            (Create<PotBallsOnMaxUnlockedClubClientMission>(mission => mission.clubIndex = 2), 5),
            (Create<PotBallClientMission>(mission => mission.ballIndex = 8), 1),
            (Create<PotBallWithCueClientMission>(mission => mission.cueKey = "ash"), 2),
            (Create<PotBallsAtOneMoveClientMission>(progress: 2), 3),
            (Create<PotBallsAtOneMoveClientMission>(progress: 4), 4),
            (Create<PotBallOnBreakTriangleClientMission>(), 1),
            (Create<TakeHitWithAnyCueClientMission>(), 5),
            (Create<TakeHitWithCueClientMission>(mission => mission.cueKey = "oak"), 3),
            (Create<TakeTrickShotClientMission>(mission => mission.trickShot = TrickShot.BankShot), 1),
            (Create<TakeTrickShotClientMission>(mission => mission.trickShot = TrickShot.KissShot), 0),
            (Create<WinMatchesInLimitedMovesClientMission>(mission => mission.movesLimit = 3), 1),
            (Create<WinMatchesInLimitedMovesClientMission>(mission => mission.movesLimit = 2), 0),
            (Create<WinMatchesWithoutFallClientMission>(), 0),
            (Create<WinMatchesWithoutPocketOpponentsBallsClientMission>(), 1),
            (Create<TakeDenialClientMission>(), 0),
            (Create<WinMatchesClientMission>(mission => mission.isPass = true), 0)
        ];
        Hold([.. cases.Select(each => each.mission)]);
        _player.OnServer(account => account.Get<MissionCounter>().CountMatch(win, clubIndex: 2));
        // Compares by position: Hold keys the missions by their index, and the snapshot must list
        // them in that same order.
        Assert.Equal(cases.Select(each => each.progress), state.missions.Values.Select(GetProgress));
    }

    [Fact]
    public void ALossEndsAStreakButNotInALowerClub()
    {
        // Both streaks stand at 2 and the loss is in club 0. The first mission asks for club 0 and
        // falls back to 0; the second asks for club 1, so the loss does not concern it.
        Hold(Create<WinStreakOnMaxUnlockedClubClientMission>(progress: 2),
            Create<WinStreakOnMaxUnlockedClubClientMission>(mission => mission.clubIndex = 1, progress: 2));
        _player.OnServer(account => account.Get<MissionCounter>().CountMatch(new MatchReport(isWon: false), clubIndex: 0));
        Assert.Equal([0, 2], state.missions.Values.Select(GetProgress));
    }

    [Fact]
    public void ARequestTellsEachMissionOnceAndNeverBeyondItsTarget()
    {
        Hold(Create<CollectSoftClientMission>(mission => mission.rawGoal = new LongGoal(250).GetRaw()), Create<SpendHardClientMission>());
        _player.OnServer(account =>
        {
            // Two goods of 200 come in one grant. The mission must report them once, as 250
            // instead of 400, because progress stops at the target.
            account.Get<Economy>().Grant([new SoftCurrencyGoodConfig(200), new SoftCurrencyGoodConfig(200)]);
            account.Get<Economy>().Charge(new HardCurrencyPriceConfig(3));
        });
        // Reads the raw argument from the recorded pushes, since the text form shows it as an
        // underscore. This has to come before TakePushes, which empties the record.
        Assert.Equal(250, Assert.IsType<RawDelta<long>>(_player.pushes.First(push => push.name == "Missions.ChangeMissionProgress").args[1]).value);
        // The first mission is completed, so its tokens and its removal follow its progress at
        // once. The second stands at 3 of 10 and sends progress alone.
        Assert.Equal(
            ["Missions.ChangeMissionProgress(0, _)", "SeasonCore.AddTokens(30)", "Missions.ConsumeMissionReward(0)", "Missions.ChangeMissionProgress(1, _)"],
            _player.TakePushes().Where(push => !push.Contains("Currency")));
    }

    [Fact]
    public void AFeeThatIsPaidBackIsNotCollected()
    {
        Hold(Create<CollectSoftClientMission>(mission => mission.rawGoal = new LongGoal(250).GetRaw()));
        _player.OnServer(account => account.Get<ClubMatches>().CallOff(clubIndex: 0));
        // Other pushes may come from the refund; what matters is that no mission treats the
        // returned fee as income.
        Assert.DoesNotContain(_player.TakePushes(), push => push.StartsWith("Missions."));
    }

    [Fact]
    public void AMissionThatTheLoginCompletesIsPaidInItsSnapshot()
    {
        // At 9 of 10, one counted match completes the mission. The login's own snapshot must then
        // lack the mission and already hold its 30 tokens, with no later push needed.
        Hold(Create<PlayMatchesOnMaxUnlockedClubClientMission>(progress: 9));
        _player.OnServer(account => account.Get<BotMatches>().StartMatch(clubIndex: 0));
        var snapshot = _player.LogIn();
        Assert.Empty(snapshot.missions.activeState!.missions);
        Assert.Equal(30, Assert.IsType<ActiveSeason>(snapshot.seasonCore.currentSeason).tokens.current);
    }

    [Fact]
    public void TheDailyPoolFillsUpAndEachMondayBringsTheSameMix()
    {
        Assert.Equal((3, 6), (Count(MissionPool.Daily), Count(MissionPool.Season)));
        // Empties both pools, so the counts below show just what comes in afterwards.
        Hold();
        // Daily missions come back one by one: two after 14 hours, and no more than three after
        // another 19 days. The season pool gains 18 in that time, and no further date is then set.
        _test.Jump(TimeSpan.FromHours(14));
        Assert.Equal(2, Count(MissionPool.Daily));
        _test.Jump(TimeSpan.FromDays(19));
        Assert.Equal((3, 18), (Count(MissionPool.Daily), Count(MissionPool.Season)));
        Assert.Null(state.nextSeasonsMissionsUtc);
    }

    [Fact]
    public void ALatecomerGetsTheEarlierWeeksAndOnlyWhatCanBeDone()
    {
        _test.Jump(TimeSpan.FromDays(20));
        var late = _test.Join();
        late.OnServer(account => account.Get<Clubs>().SetClubPoints(0, 15));
        var missions = late.LogIn().missions.activeState!.missions.Values;
        // 27 fits the figures of a player who was there from the start: 3 daily missions, the
        // first 6 of the season and the 18 that follow.
        Assert.Equal(27, missions.Count);
        Assert.DoesNotContain(missions, mission => mission.type.Contains("Assistant") || mission.type.Contains("Event"));
    }

    [Fact]
    public void NoMissionAsksForMoreCardsOrUpgradesThanTheCuesStillNeed()
    {
        var drawn = _player.OnServer(account =>
        {
            var cues = account.Get<Cues>();
            // Brings each common cue of the first club so far that it needs no more cards or
            // upgrades, which makes such missions impossible to fulfil.
            foreach (var cueKey in cues.GetDroppable(CueRarity.Common, clubIndex: 0))
                cues.SetCueProgress(cueKey, 7);
            // A draw is random, so many are taken to make a wrong mission likely to appear. ToList
            // runs them all inside the server call; without it they would run later, in the
            // assertion.
            return Enumerable.Range(0, 200).Select(_ => account.Get<MissionDraw>().Draw(MissionDifficulty.Hard, [])).ToList();
        });
        Assert.DoesNotContain(drawn, mission => mission is CollectAnyCueCardsClientMission or CollectCueCardsClientMission or UpgradeAnyCueClientMission);
    }

    [Fact]
    public void MissionsThatCountTogetherDontComeTogether()
    {
        var weeks = _player.OnServer(account => Enumerable.Range(0, 100).Select(_ =>
        {
            var week = new List<BaseClientMission>();
            // Each draw is given the missions already in the week, since that list is what lets it
            // leave out kinds that would count together.
            for (var i = 0; i < 9; i++)
                week.Add(account.Get<MissionDraw>().Draw(MissionDifficulty.Normal, week));
            return week;
        }).ToList());
        Assert.All(weeks, week => Assert.InRange(week.Count(mission => mission.type.StartsWith("TakeHit")), 0, 1));
    }

    [Fact]
    public void ASwapKeepsTheMissionsWorthAndIsRefusedWhenLockedOrUsedUp()
    {
        // One snapshot from before the swaps, used to pick the missions and to show that the new
        // key was not among the old ones.
        var missions = state.missions;
        Assert.Throws<RequestRefusedException>(() => Swap(missions.First(mission => mission.Value.isPass).Key));
        Swap(missions.First(mission => mission.Value is { isPass: false, tokens: 120 }).Key);
        // Must run before the second swap, which would add another mission push and make Single
        // fail.
        var push = Assert.Single(_player.pushes, push => push.name.StartsWith("Missions."));
        Assert.True(push.args[2] is BaseClientMission { tokens: 120, isPass: false, pool: MissionPool.Season });
        Assert.DoesNotContain(push.args[1], missions.Keys);
        Swap(missions.Keys.First());
        // Two swaps are used up by now. The new mission is not a pass mission, so this refusal
        // comes from the limit and not from a lock.
        Assert.Throws<RequestRefusedException>(() => Swap((string)push.args[1]!));
    }

    /// <summary>
    /// Builds one attempt without a trick shot or fault unless told otherwise. No ball of the
    /// opponent is ever potted, which the mission about them relies on.
    /// </summary>
    private static Attempt Hit(string cueKey, List<int> potted, TrickShot? trick = null, FallReason fall = FallReason.None) => new()
    {
        cueKey = cueKey,
        fall = fall,
        trickShots = trick is { } shot ? [shot] : [],
        pocketedBalls = new() { rightPocketedBallsIndexes = potted, wrongPocketedBallsIndexes = [] }
    };

    /// <summary>
    /// Makes a mission worth 30 tokens with a goal of 10, named after its class. The setup runs
    /// last, so it can replace these values, as the currency missions do with their goal of 250.
    /// </summary>
    private static T Create<T>(Action<T>? setUp = null, int progress = 0) where T : BaseClientMission
    {
        var mission = Activator.CreateInstance<T>();
        (mission.type, mission.tokens, mission.rawGoal) = (typeof(T).Name, 30, new IntGoal(progress, 10).GetRaw());
        setUp?.Invoke(mission);
        return mission;
    }

    private static int GetProgress(BaseClientMission mission) => GoalsRetriever.Retrieve<int>(mission.rawGoal).currentValue;

    /// <summary>
    /// Replaces the player's missions directly in the account, with the keys "0", "1" and so on
    /// that the expected pushes name. The pushes so far are dropped, so a test starts with an empty
    /// record.
    /// </summary>
    private void Hold(params BaseClientMission[] missions)
    {
        _player.OnServer(account => account.Get<Missions>().state.active!.missions = missions.Index().ToDictionary(each => $"{each.Index}", each => each.Item));
        _player.TakePushes();
    }

    private int Count(MissionPool pool) => state.missions.Values.Count(mission => mission.pool == pool);

    private void Swap(string key) => _player.Ask((IServer.ISender server) => server.SwapMission(key));
}
