/*
 * Runs a scheduled streak of live matches in which wins unlock stage rewards and losses use up
 * lives. CatchUp ends a run whose time is over, starts the one now running or announces the next,
 * and tells the client. StartPvpMatch opens a match in MatchFinder; its EventMatchCounted changes
 * wins or lives, and its EventMatchCleared calls CatchUp again. An open match keeps its run alive,
 * so the result always meets the run it was played for. Rewards are collected by stage, and those
 * left at the end go to FinishedWinStreaks. A small separate feature remembers that the tutorial
 * was watched.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using Common.GameplayProtocols.Player.WinStreakCore;
using static Common.GameplayProtocols.Player.WinStreakCore.ServerContext;
using static Common.GameplayProtocols.Player.WinStreakCore.ServerContext.ActiveState;

namespace LocalServer.Features;

/// <summary>
/// Raised by the win that fills the last stage; no match can be opened after it, so it comes once
/// in a run.
/// </summary>
public sealed record WinStreakCompleted;

/// <summary>Each live win unlocks a reward, and each loss costs a life. A run waits with its end for the player's last match.</summary>
public sealed class WinStreak(WinStreak.Config config)
    : RecurringEvent<WinStreak.State>(config.unlockPoints), IServes<IServer>, IHears<EventMatchCounted>, IHears<EventMatchCleared>, IAllowsMissions
{
    private const EventKind Kind = EventKind.WinStreak;

    private IClient.IReceiver client => Push<IClient.IReceiver>();
    private MatchFinder finder => Get<MatchFinder>();

    public override void CatchUp()
    {
        if (!isOpen)
            return;
        var running = config.schedule.FindRunning(now);
        // A run is over when the schedule runs another or none, but not before its match is
        // cleared. With run 4 in hand, 5 running and a match open, nothing ends yet and the check
        // below returns.
        var ended = state.run is { } run && run.index != running && finder.Find(Kind) == null ? run : null;
        if (ended != null)
            End(ended);
        if (state.run != null)
            return;

        var next = config.schedule.GetIndex(now) + 1;
        // The club index is fixed here for the whole run, so its rewards don't shift when the
        // player unlocks another club. If one run follows another directly, the client gets only
        // this activation and no deactivation.
        if (running is { } index)
            client.Activate(Describe(state.run = new(index, Get<Clubs>().maxUnlockedClubIndex) { lives = config.lives }));
        else if (ended != null)
            client.Deactivate(DescribeUpcoming(next));
        else if (state.announcedIndex != next)
            client.OnInactiveBecameAvailable(DescribeUpcoming(next));
        // Remembered so that later calls don't announce the same run again.
        state.announcedIndex = next;
    }

    public override void Fill(Snapshot snapshot) => snapshot.winStreakCore = new()
    {
        minimumRequiredClubPoints = unlockPoints,
        currentMatch = finder.Find(Kind) is { } match ? new() { winStreakKey = config.GetTheme(match.terms.occurrence) } : null,
        currentState = isOff ? new DisabledState()
            : !isOpen ? new UnavailableState()
            : state.run is { } run ? Describe(run) : DescribeUpcoming(config.schedule.GetIndex(now) + 1)
    };

    /// <summary>
    /// The two mission types form one pattern, so isOpen guards both.
    /// </summary>
    public bool Allows(Wire.Missions.ServerContext.BaseClientMission mission) => isOpen
        && mission is Wire.Missions.ServerContext.WinStreakEventPlayMatchesClientMission or Wire.Missions.ServerContext.WinStreakEventCompletedClientMission;

    public void SetStartWinStreakMenuWatched(string scheduleKey)
    {
        GetRun(scheduleKey).isWatched = true;
        client.SetStartMenuWatched();
    }

    public IAppliedGood[] CollectStageReward(string scheduleKey, int stageIndex)
    {
        var run = GetRun(scheduleKey);
        // With 3 wins, stages 0, 1 and 2 can be collected. Add is reached only for a stage in that
        // range, and its false on a repeated request keeps a reward from being granted twice.
        Require(stageIndex >= 0 && stageIndex < run.wins && run.collected.Add(stageIndex), "That reward doesn't wait");
        client.SetStageRewardCollected(stageIndex);
        return Get<Economy>().Grant(config.stages[stageIndex].goods, run.clubIndex);
    }

    public void PurchaseLife(string scheduleKey)
    {
        var run = GetRun(scheduleKey);
        Require(run.lives == 0, "A life is left");
        // The price is read before livesBought rises; the refresh below then shows what the next
        // life costs.
        Get<Economy>().Charge(new HardCurrencyPriceConfig(GetLifePrice(run).amount));
        (run.lives, run.livesBought) = (1, run.livesBought + 1);
        client.AddLife();
        client.RefreshAttemptPrice(GetLifePrice(run));
    }

    public string StartPvpMatch(string scheduleKey)
    {
        // The bound on wins also keeps the stage lookup below within the array. An exhausted,
        // completed or different run and a finder in use all get the same refusal.
        if (state.run is not { lives: > 0 } run || run.scheduleKey != scheduleKey || run.wins >= config.stages.Length || !finder.isFree)
            throw new EventIsNotActiveSoftProtocolException();
        var theme = config.GetTheme(run.index);
        client.InMatchChanged(new() { winStreakKey = theme });
        // The wins so far are the index of the stage played for: after 2 wins, the bot has the
        // difficulty of the third stage.
        return finder.Open(new(Kind, run.index, config.stages[run.wins].botDifficulty, tablePresetKey: theme));
    }

    public BaseMatchResult ApplyMatchResult() =>
        finder.Find(Kind) is not { } match ? new ExpiredMatchResult()
        : finder.Apply(match) is not { } result ? new CancelledMatchResult()
        : new AppliedMatchResult
        {
            won = result.isWon,
            localPlayerDelta = new() { accountProgressReward = new() { appliedGood = result.experience }, seasonTokens = new() { count = result.seasonTokens } }
        };

    public void NotifyCluster() => finder.Confirm(Kind);

    public void FinishMissingMatch() => finder.FinishMissing(Kind);

    /// <summary>
    /// Called while the finder still holds the match. CatchUp ends no run in that time, so
    /// state.run is there and is the one the match was opened for.
    /// </summary>
    public void On(EventMatchCounted counted)
    {
        if (counted.terms.kind != Kind)
            return;
        if (counted.isWon)
        {
            client.IncrementStreakCount();
            // The stage index is the count before this win: the third win unlocks stage 2 and
            // leaves wins at 3.
            client.UnlockStageReward(state.run!.wins++);
            if (state.run.wins == config.stages.Length)
                Raise(new WinStreakCompleted());
        }
        else
        {
            // A match needs a life to start and only one can be open, so this doesn't fall below
            // zero.
            state.run!.lives--;
            client.ConsumeLife();
        }
    }

    public void On(EventMatchCleared cleared)
    {
        if (cleared.terms.kind != Kind)
            return;
        // Takes back what StartPvpMatch told the client, before CatchUp may end the run.
        client.InMatchChanged(null);
        CatchUp();
    }

    /// <summary>
    /// Tells having no run from naming another one, such as streak_4 while the player is in
    /// streak_5.
    /// </summary>
    private Run GetRun(string scheduleKey) => state.run switch
    {
        null => throw new EventIsNotActiveSoftProtocolException(),
        var run when run.scheduleKey != scheduleKey => throw new WrongWinStreakSoftProtocolException(),
        var run => run
    };

    private void End(Run run)
    {
        state.run = null;
        // What was won but not collected: with 3 wins and stages 0 and 2 collected, the goods of
        // stage 1 remain. The index is still the stage's own, because Take keeps the stages from
        // the first on.
        IGoodConfig[] goods = [.. config.stages.Take(run.wins).Where((_, index) => !run.collected.Contains(index)).SelectMany(stage => stage.goods)];
        if (goods.Length > 0)
            Get<FinishedWinStreaks>().Add(new(config.GetTheme(run.index), now, goods, run.clubIndex));
    }

    /// <summary>
    /// With three prices, the first three lives bought cost one each in turn, and later ones cost
    /// the third again.
    /// </summary>
    private HardCurrencyClientPrice GetLifePrice(Run run) => new() { amount = config.lifePrices[Math.Min(run.livesBought, config.lifePrices.Length - 1)] };

    private UpcomingState DescribeUpcoming(int index) => new() { winStreakKey = config.GetTheme(index), startUtc = config.schedule.GetStart(index) };

    private ActiveState Describe(Run run) => new()
    {
        winStreakKey = config.GetTheme(run.index),
        scheduleKey = run.scheduleKey,
        finishUtc = config.schedule.GetFinish(run.index),
        isStartMenuWatched = run.isWatched,
        stagesReward = new() { rewards = [.. config.stages.Select((stage, index) => Describe(run, stage.goods, index))] },
        streakCount = run.wins,
        maxStreakCount = config.stages.Length,
        maxLives = config.lives,
        currentLives = run.lives,
        attemptHardPrice = GetLifePrice(run),
        nextNotificationWinStreak = DescribeUpcoming(run.index + 1)
    };

    private StagesReward.BaseReward Describe(Run run, IGoodConfig[] goods, int stageIndex)
    {
        StagesReward.IState stageState = stageIndex >= run.wins ? new StagesReward.LockedState()
            : run.collected.Contains(stageIndex) ? new StagesReward.CollectedState() : new StagesReward.ReadyToCollectState();
        // The form depends on how many goods come back from the economy: exactly one makes a basic
        // reward, another count a multiple one.
        var described = Get<Economy>().Describe(goods, run.clubIndex);
        return described is [var good]
            ? new StagesReward.BasicReward { state = stageState, rewardKey = "basic", clientGood = good }
            : new StagesReward.MultiReward { state = stageState, rewardKey = "multi", clientGoods = described };
    }

    public sealed record Run(int index, int clubIndex)
    {
        public bool isWatched;
        public int wins;
        public int lives;
        public int livesBought;
        public HashSet<int> collected = [];

        /// <summary>
        /// The client sends this key back with its requests, and GetRun compares it so that a late
        /// request can't touch another run.
        /// </summary>
        internal string scheduleKey => $"streak_{index}";
    }

    public sealed class State
    {
        public Run? run;

        /// <summary>Of the coming run that the client knows of: every new state closes its screens.</summary>
        public int? announcedIndex;
    }

    /// <param name="botDifficulty">In the match for this stage.</param>
    public sealed record Stage(float botDifficulty, IGoodConfig[] goods);

    /// <param name="lifePrices">In gems; the last one stays.</param>
    [ContentFile("Server/Events/WinStreak")]
    public sealed record Config(int unlockPoints, Schedule schedule, string[] themes, int lives, long[] lifePrices, Stage[] stages, TimeSpan letterLife) : IChecked
    {
        /// <summary>
        /// Themes repeat in turn, and the absolute value keeps a negative index within the array:
        /// with 3 themes, both 4 and -1 give the second.
        /// </summary>
        public string GetTheme(int index) => themes[Math.Abs(index) % themes.Length];

        public void Check(Content content)
        {
            Content.Require(unlockPoints > 0, "the event opens with club points");
            // GetTheme divides by the number of themes, GetLifePrice needs a last price, and a run
            // without lives could start no match.
            Content.Require(schedule.isSound && themes.Length > 0 && lives > 0 && lifePrices.Length > 0);
            Content.Require(stages.Length > 0 && stages.All(stage => stage.goods.Length > 0), "there are stages, and each has a reward");
        }
    }
}

public sealed class WinStreakTutorial : Feature<Wire.WinStreakTutorial.ServerContext>, IServes<Wire.WinStreakTutorial.IServer>
{
    public override void Fill(Snapshot snapshot) => snapshot.winStreakTutorial = state;

    public void Watch()
    {
        // Kept in the state that Fill sends, so later snapshots say so too.
        state.isFinished = true;
        Push<Wire.WinStreakTutorial.IClient.IReceiver>().SetFinished();
    }
}
