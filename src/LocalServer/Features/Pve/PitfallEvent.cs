/*
 * Runs one race per calendar slot, from its offer to the closing of its result. CatchUp offers an
 * open slot, Start turns the offer into a Race, and a LevelEnded moves the player on by a stone or
 * ends the race. At the seventh stone the race waits for CollectRewardsAndFinish, which pays the
 * share and marks it over; CloseEvent then removes it, and CatchUp may offer another slot. The
 * phase isn't stored: Describe derives it from the race and the offer, for the snapshot and
 * PushState alike, so state has to be changed before it is pushed.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Pve.Events.PitfallEvent;
using static Common.GameplayProtocols.Player.Pve.Events.PitfallEvent.ServerContext;

namespace LocalServer.Features;

/// <summary>A race over seven stones, a won level each, in a crowd that thins out. Whoever is left shares the prize.</summary>
public sealed class PitfallEvent(PitfallEvent.Config config, Bots.Config bots) : Feature<PitfallEvent.State>, IServes<IServer>, IHears<LevelEnded>
{
    // The scene has so many stones, and draws its jumpers from so many members.
    private const int Stones = 7;
    private const int Members = 35;

    private IClient.IReceiver client => Push<IClient.IReceiver>();
    private Reward prize => new() { good = new() { amount = config.gems } };
    private Race? race => state.race;

    public override void Fill(Snapshot snapshot) => snapshot.pvePitfallEvent = new() { state = Describe() };

    public override void CatchUp()
    {
        // A race at the last stone is left out, so a won prize doesn't run out of time while it
        // waits to be collected.
        if (race is { isOver: false, stones: < Stones } && GetEnd(race.endUtc, config.duration) <= now)
            Finish(race);
        // Compared with the last offer, so that a push goes out only when an offer appears, moves
        // to another slot or is withdrawn by a null.
        if (race == null && GetOpenSlotEnd() is var slotEnd && slotEnd != state.offeredUntilUtc)
        {
            state.offeredUntilUtc = slotEnd;
            PushState();
        }
    }

    public override void OnLogin()
    {
        if (race is { isOver: true })
            CloseEvent();
    }

    /// <summary>
    /// Spends the offer: its slot end moves to usedSlotEndUtc, so GetOpenSlotEnd won't open the
    /// same slot again after this race.
    /// </summary>
    public void Start()
    {
        if (state.offeredUntilUtc is not { } slotEnd)
            throw new ProgressStoppedSoftProtocolExecption();
        (state.offeredUntilUtc, state.usedSlotEndUtc) = (null, slotEnd);
        state.race = new()
        {
            endUtc = now + config.duration,
            crowds = DrawCrowds(),
            avatarKeys = random.GetItems(bots.avatarKeys, Members)
        };
        PushState();
    }

    public void On(LevelEnded ended)
    {
        // The result is applied before CatchUp looks at the clock, so a seventh win that comes
        // late still counts if the race wasn't ended earlier.
        if (race is { isOver: false, stones: < Stones })
        {
            if (ended.end.won)
                Jump(race);
            else
                Finish(race);
        }
        CatchUp();
    }

    public HardCurrencyAppliedGood CollectRewardsAndFinish()
    {
        Require(race is { isOver: false, stones: Stones }, "No race is won");
        // The player is one winner more than the bots, and the division drops the remainder: 1000
        // gems with 6 bots left give 1000 / 7 = 142. Config.Check keeps gems above mostWinners, so
        // the share is at least 1.
        var share = Get<Economy>().Grant(new HardCurrencyGoodConfig(config.gems / (race.crowds[Stones] + 1)));
        Finish(race);
        return (HardCurrencyAppliedGood)share;
    }

    public void MarkInfoAsWatched()
    {
        if (race == null)
            return;
        // Kept outside the race, so the next one starts with the rules already known.
        state.knowsRules = true;
        client.MarkInfoAsWatched();
    }

    public void CloseEvent()
    {
        Require(race is { isOver: true }, "The race isn't over");
        state.race = null;
        // No offer is stored while a race exists, so this push reports an inactive event. CatchUp
        // has to come after it, as it may push a new offer.
        PushState();
        CatchUp();
    }

    private void Jump(Race running)
    {
        client.UpdateProgress(1);
        // The count alone is enough for the first six jumps; the seventh changes the phase, so the
        // client needs the whole state.
        if (++running.stones == Stones)
            PushState();
    }

    // A lost race skips the last chance, which the client always celebrates.
    private void Finish(Race running)
    {
        running.isOver = true;
        PushState();
    }

    /// <summary>
    /// Null when this slot has had its race, when fewer than seven levels are left to win, or when
    /// the player hasn't come to fromLevel. A slot is identified by its end.
    /// </summary>
    private DateTime? GetOpenSlotEnd()
    {
        var slotEnd = Calendar.GetEndOfPeriod(now, config.slot);
        return slotEnd != state.usedSlotEndUtc && Get<Episodes>() is { levelsLeft: >= Stones } episodes && episodes.furthestLevelNumber >= config.fromLevel
            ? slotEnd
            : null;
    }

    /// <summary>The same share of the crowd falls at each stone.</summary>
    private List<int> DrawCrowds()
    {
        var shareLeft = (double)random.Next(1, config.mostWinners + 1) / config.crowd;
        // Gives eight numbers, from the full crowd at index 0 to the drawn winners at index 7. A
        // crowd of 100 with one winner has shareLeft 0.01 and thins out as 100, 52, 27, 14, 7, 4,
        // 2, 1. Without the cast, stone / Stones would be 0 for all stones but the last.
        return [.. Enumerable.Range(0, Stones + 1).Select(stone => (int)Math.Round(config.crowd * Math.Pow(shareLeft, (double)stone / Stones)))];
    }

    private IState Describe()
    {
        if (race == null)
            return state.offeredUntilUtc is { } slotEnd ? new ReadyToStartState { reward = prize, slotEndUtc = slotEnd, maxWinstreak = Stones } : new InactiveState();

        var progress = new Progress { maxWinstreak = Stones, winstreak = race.stones };
        var competitors = new Competitors
        {
            totalBotsQuantitiesByWinstreak = race.crowds,
            members = [.. race.avatarKeys.Select((key, index) => new Member { playerIndex = index, avatar = new() { key = key } })]
        };
        // The order matters: a collected race is over and has seven stones too, so testing the
        // stones first would show it as a last chance again.
        BaseRunningState running = race switch
        {
            { isOver: true } => new FinishedState { reward = prize, progress = progress, competitors = competitors, won = race.stones == Stones },
            { stones: Stones } => new LastChanceState { reward = prize, progress = progress, competitors = competitors, won = true },
            _ => new ProgressState { reward = prize, progress = progress, competitors = competitors }
        };
        (running.eventEndUtc, running.infoWatched) = (race.endUtc, state.knowsRules);
        return running;
    }

    private void PushState()
    {
        switch (Describe())
        {
            case ReadyToStartState ready:
                client.SetReadyToStartState(ready);
                break;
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

    public sealed class Race
    {
        public DateTime endUtc;
        /// <summary>
        /// Also the index into crowds, from 0 to Stones.
        /// </summary>
        public int stones;
        public bool isOver;

        /// <summary>How many bots stand on each stone, the bank included.</summary>
        public List<int> crowds = [];

        public string[] avatarKeys = [];
    }

    public sealed class State
    {
        public Race? race;
        public DateTime? offeredUntilUtc;
        public DateTime? usedSlotEndUtc;
        public bool knowsRules;
    }

    /// <param name="slot">One race may start in each.</param>
    /// <param name="crowd">The bots at the start.</param>
    /// <param name="mostWinners">Among the bots; at least one of them gets through.</param>
    [ContentFile("Server/Pve/Pitfall")]
    public sealed record Config(int fromLevel, TimeSpan slot, TimeSpan duration, int crowd, int mostWinners, long gems) : IChecked
    {
        /// <summary>
        /// With crowd &gt;= mostWinners the share left is at most 1, so the crowd can't grow from
        /// stone to stone.
        /// </summary>
        public void Check(Content content) => Content.Require(slot > TimeSpan.Zero && mostWinners >= 1 && crowd >= mostWinners && gems > mostWinners);
    }
}
