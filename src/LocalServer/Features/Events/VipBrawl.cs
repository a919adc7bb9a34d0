/*
 * Runs a scheduled contest in which a bought pass admits the player, live wins add to a score, and
 * the final place may earn a crown. The phase is worked out on demand by stand, from the clock,
 * the pass held in state.openIndex and the match held by MatchFinder. That finder raises
 * EventMatchCounted when a result is paid, which adds wins, and EventMatchCleared when the match
 * is let go, which calls CatchUp. CatchUp enters a running brawl with a spare pass and tells the
 * client of a changed stand. ApplyEventResult settles the place and frees openIndex for the next
 * pass.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.VipBrawl.Facade;
using static Common.GameplayProtocols.Player.VipBrawl.Facade.ServerContext;

namespace LocalServer.Features;

/// <summary>A week in which those with a pass collect live wins; the best of them get a crown.</summary>
public sealed class VipBrawl(VipBrawl.Config config) : RecurringEvent<VipBrawl.State>(config.unlockPoints),
    IServes<IServer>, IHears<EventMatchCounted>, IHears<EventMatchCleared>, IGrants<VipBrawlCrownGoodConfig>, IShowsInMatches
{
    private const EventKind Kind = EventKind.VipBrawl;
    private const int AnnouncedStarts = 4;

    public enum Phase
    {
        Off,
        Locked,
        /// <summary>
        /// Too few points while a brawl is running; Locked is the same with none running.
        /// </summary>
        LockedOut,
        Awaiting,
        Active,
        SummingUp,
        /// <summary>
        /// Reached only with a pass, and kept until ApplyEventResult takes the result.
        /// </summary>
        Result
    }

    private IClient.IReceiver client => Push<IClient.IReceiver>();
    private MatchFinder finder => Get<MatchFinder>();
    private Schedule schedule => config.schedule;
    private IapPriceConfig passPrice => new(config.passIapKey);

    /// <summary>
    /// The first case that fits decides, so their order counts. A brawl with the player's pass
    /// comes before the one now running: brawl 5 stays in Result while 6 runs, until its result is
    /// taken. An open match keeps its brawl Active past the finish, so that its win still counts
    /// before the place is settled.
    /// </summary>
    private Stand stand => (state.openIndex, schedule.FindRunning(now)) switch
    {
        _ when isOff => new(Phase.Off),
        var (_, running) when !isOpen => new(running == null ? Phase.Locked : Phase.LockedOut),
        ({ } own, _) when now < schedule.GetFinish(own) || finder.Find(Kind) != null => new(Phase.Active, own),
        ({ } own, _) => new(now < schedule.GetFinish(own) + config.summingUp ? Phase.SummingUp : Phase.Result, own),
        (_, { } running) => new(Phase.Active, running),
        _ => new(Phase.Awaiting, schedule.GetIndex(now) + 1)
    };

    public override void CatchUp()
    {
        // entered while the clock was wrong
        if (state.openIndex is { } index && index > schedule.GetIndex(now) && finder.Find(Kind) == null)
        {
            // With index 7 while the schedule stands at 5, the score of 7 goes and its pass
            // becomes a spare one again. An open match puts this off, because its win needs the
            // score entry.
            state.scores.Remove(index);
            (state.openIndex, state.sparePasses) = (null, state.sparePasses + 1);
        }

        // Comes before the comparison, so that a brawl entered here is described with its pass
        // already purchased.
        UseSparePass();
        // Stands compare by phase and index, so repeated calls send nothing new. Entering a brawl
        // already told as Active leaves the stand equal, which is why ApplyPurchase sends a
        // message of its own.
        if (state.told == stand)
            return;
        state.told = stand;
        client.SetState(Describe());
    }

    /// <summary>Outside a brawl the client wouldn't know what the key is for.</summary>
    public override void OnLogin()
    {
        // Each turn charges one price and adds one spare pass. UseSparePass refuses outside the
        // Active phase, so the passes pile up until the price can't be paid any more.
        while (stand.phase != Phase.Active && Get<Economy>().CanPay(passPrice))
            ApplyPurchase();
    }

    /// <summary>
    /// Starts are announced from the next brawl on: if the schedule stands at 5, they are those of
    /// 6, 7, 8 and 9. While the event is closed the list is empty.
    /// </summary>
    public override void Fill(Snapshot snapshot) => snapshot.vipBrawlFacade = new()
    {
        state = Describe(),
        clubPointsToUnlock = config.unlockPoints,
        currentCrownKey = state.crownKey,
        eventStartUtcs = isOpen ? [.. Enumerable.Range(schedule.GetIndex(now) + 1, AnnouncedStarts).Select(schedule.GetStart)] : []
    };

    public void Fill(Profile profile) => profile.vipBrawlCrownKey = state.crownKey;

    /// <summary>A pass that comes too late is kept for the next brawl.</summary>
    public void ApplyPurchase()
    {
        Get<Economy>().Charge(passPrice);
        state.sparePasses++;
        // On false the pass stays spare, because no brawl is running or one is already held.
        if (UseSparePass())
            client.SetPassPurchased();
    }

    /// <summary>
    /// The brawl's index becomes the occurrence, so only players in the same brawl meet. A brawl
    /// that is Active past its finish takes no further match, since the match that holds it there
    /// also keeps the finder from being free.
    /// </summary>
    public string StartMatch() =>
        stand.phase == Phase.Active && state.openIndex is { } index && finder.isFree && Get<Deck>().state.coreParametersBoosterKey != null
            ? finder.Open(new(Kind, index, config.botDifficulty))
            : throw new EventIsNotActiveSoftProtocolException();

    /// <summary>
    /// The finder pays on the first call only and raises EventMatchCounted before it returns, so
    /// the win is on the score when this answer is built. Asking again gives the same result until
    /// the match is cleared.
    /// </summary>
    public BaseMatchResult ApplyMatchResult() =>
        finder.Find(Kind) is not { } match ? new ExpiredMatchResult()
        : finder.Apply(match) is not { } result ? new CancelledMatchResult()
        : new AppliedMatchResult
        {
            won = result.isWon,
            localPlayerDelta = new() { seasonTokens = new() { count = result.seasonTokens }, accountProgressReward = new() { appliedGood = result.experience } }
        };

    /// <summary>
    /// Applies a result that still waits, then drops the match; while the match is running it does
    /// nothing.
    /// </summary>
    public void NotifyCluster() => finder.Confirm(Kind);

    public void FinishMissingMatch() => finder.FinishMissing(Kind);

    /// <summary>
    /// The phase alone isn't enough, as a running brawl is Active for a player without a pass too.
    /// While the result is summed up there is no board.
    /// </summary>
    public LeaderboardData GetLeaderboardData() =>
        stand.phase is Phase.Active or Phase.Result && state.openIndex is { } index
            ? Get<BrawlBoard>().Rank(index)
            : throw new EventIsNotActiveSoftProtocolException();

    public BaseEventResult ApplyEventResult()
    {
        if (stand is not { phase: Phase.Result, index: var index })
            return new NotParticipatedResult();
        // The crown can be had until the following brawl finishes: for brawl 5, until the end of
        // 6. Later the player only learns that it is overdue.
        BaseEventResult result = now < schedule.GetFinish(index + 1) ? Award(Get<BrawlBoard>().Rank(index).currentPlayer!) : new OverdueParticipatedResult();
        // Freed before CatchUp, because UseSparePass enters no brawl while another is held.
        state.openIndex = null;
        CatchUp();
        return result;
    }

    public void On(EventMatchCounted counted)
    {
        // Wins go to the brawl in which the match was opened, whatever the clock says now; losses
        // leave the score alone.
        if (counted is { terms.kind: Kind, isWon: true })
            AddWins(counted.terms.occurrence, 1);
    }

    /// <summary>
    /// The finder has dropped the match by now, so a brawl that it held Active can move on.
    /// </summary>
    public void On(EventMatchCleared cleared) => CatchUp();

    public IClientGood Describe(VipBrawlCrownGoodConfig good, int clubIndex) => throw new NotSupportedException("The client has no form of a promised crown");

    public IAppliedGood Grant(VipBrawlCrownGoodConfig good, int clubIndex)
    {
        client.SetCurrentCrown(state.crownKey = good.crownKey);
        return new VipBrawlCrownAppliedGood { crownKey = good.crownKey };
    }

    [Cheat]
    public void AddVipBrawlProgress(string eventKey, int points)
    {
        Require(points > 0, "Wins only rise");
        AddWins(GetOwnBrawl(eventKey), points);
    }

    /// <summary>The board is worked out anew whenever it is asked for, so all that is left to do is to say whether there is one.</summary>
    [Cheat]
    public void RequestVipBrawlStats(string eventKey, int count) => GetOwnBrawl(eventKey);

    [Cheat]
    public void AddVipBrawlCrown(string eventKey, string crownKey)
    {
        Require(eventKey == config.eventKey && config.crowns.Any(crown => crown.key == crownKey), "There is no such crown");
        Get<Economy>().Grant(new VipBrawlCrownGoodConfig(eventKey, crownKey));
    }

    /// <summary>
    /// The event key is the same for all brawls of the config, so the index has to come from the
    /// player's pass.
    /// </summary>
    private int GetOwnBrawl(string eventKey)
    {
        Require(eventKey == config.eventKey && stand.phase == Phase.Active && state.openIndex != null, "The player has no pass for that brawl");
        return state.openIndex.Value;
    }

    /// <summary>
    /// Needs a spare pass, no brawl in hand and one running; otherwise nothing changes and the
    /// answer is false. Entering brawl 8 keeps the scores from 7 on and drops older ones.
    /// </summary>
    private bool UseSparePass()
    {
        if (state is not { sparePasses: > 0, openIndex: null } || stand is not { phase: Phase.Active, index: var index })
            return false;
        (state.sparePasses, state.openIndex) = (state.sparePasses - 1, index);
        // the brawl before may still be another player's result
        state.scores = state.scores.Where(score => score.Key >= index - 1).ToDictionary();
        // AddWins reads this entry without a check, so it must exist before the first match.
        state.scores[index] = new(0, now);
        return true;
    }

    private void AddWins(int index, int wins) => state.scores[index] = new(state.scores[index].wins + wins, now);

    /// <summary>
    /// The first crown whose last place reaches the player's wins, so the config must list them
    /// from the best place down. With last places 1 and 3, place 2 gets the second crown and place
    /// 4 gets none.
    /// </summary>
    private ParticipatedResult Award(LeaderboardData.CurrentPlayerData own) => new()
    {
        placeNumber = own.placeNumber,
        winsCount = own.winsCount,
        crownAppliedGood = Array.Find(config.crowns, crown => own.placeNumber <= crown.lastPlace) is { } won
            ? (VipBrawlCrownAppliedGood)Get<Economy>().Grant(new VipBrawlCrownGoodConfig(config.eventKey, won.key))
            : null
    };

    /// <summary>
    /// The index means the held or running brawl when Active and the coming one when Awaiting. The
    /// last case stands for Active, the only phase not named before it.
    /// </summary>
    private BaseStateInfo Describe()
    {
        var (phase, index) = stand;
        var rewards = Array.ConvertAll(config.crowns, crown => new Reward { maxPlaceNumber = crown.lastPlace });
        return phase switch
        {
            Phase.Off => new InactiveStateInfo { state = new InactiveStateInfo.NoEventsState() },
            Phase.Locked or Phase.LockedOut =>
                new InactiveStateInfo { state = new InactiveStateInfo.LockedState { clubPointsToUnlock = unlockPoints, hasActiveEvent = phase == Phase.LockedOut } },
            Phase.Awaiting => new InactiveStateInfo { state = new InactiveStateInfo.AwaitingEventStartState { eventStartUtc = schedule.GetStart(index) } },
            Phase.SummingUp => new SummingUpStateInfo(),
            Phase.Result => new WaitApplyResultStateInfo { rewards = rewards },
            _ => new ActiveStateInfo
            {
                passIapPrice = new() { iapKey = config.passIapKey },
                eventFinishUtc = schedule.GetFinish(index),
                isPassPurchased = state.openIndex != null,
                currentMatch = finder.Find(Kind) is { } match ? new() { searchToken = match.token } : null,
                rewards = rewards
            }
        };
    }

    /// <summary>
    /// The index stays 0 in the phases that concern no particular brawl.
    /// </summary>
    public sealed record Stand(Phase phase, int index = 0);

    public sealed class State
    {
        /// <summary>Of the brawl for which the player has a pass, until its result is taken.</summary>
        public int? openIndex;

        /// <summary>
        /// By brawl index, with the wins and the time of the latest change.
        /// </summary>
        public Dictionary<int, BrawlScore> scores = [];
        /// <summary>
        /// Paid for but not yet tied to a brawl.
        /// </summary>
        public int sparePasses;
        public string? crownKey;

        /// <summary>What the client knows: every new state closes its entry screen.</summary>
        public Stand? told;
    }

    public sealed record Crown(string key, int lastPlace);

    /// <param name="botWins">With which each house bot ends.</param>
    [ContentFile("Server/Events/VipBrawl")]
    public sealed record Config(
        string eventKey, int unlockPoints, Schedule schedule, TimeSpan summingUp, string passIapKey, float botDifficulty, Crown[] crowns, int[] botWins)
        : IChecked
    {
        /// <summary>
        /// Fewer bots than nicknames leaves a name over. Divisions.CreateBots, for one, puts the
        /// last name in place of one that equals the player's.
        /// </summary>
        public void Check(Content content)
        {
            Content.Require(unlockPoints > 0, "the event opens with club points");
            content.Get<Products>().Require([passIapKey]);
            Content.Require(schedule.isSound && crowns.Length > 0 && botWins.Length < content.Get<Bots.Config>().nicknames.Length);
            Content.Require(content.Get<Boosters.Config>().slotOpensAtClubPoints <= unlockPoints, "the booster slot opens before the brawl, which needs a booster");
        }
    }
}
