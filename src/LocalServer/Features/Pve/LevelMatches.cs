/*
 * Runs one level at a time from the client's request to its result, and keeps the open one in
 * state.match. RequestMatch lets Episodes take the entry, stores the match and sends its
 * description; purchases, buffs and cue charges are then booked while it is open. WriteMatchResult
 * checks the reported counts, pays the gems and closes the level, which hands the result to
 * Episodes. A match still open at login is either closed as lost or called off with a refund.
 */
using Common.Core.Pve.Api;
using Common.DataTypes.Pve;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.Pve.CoreTransmitter;
using Common.GameplayProtocols.Player.Pve.EpisodeMatch;
using Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby;
using Common.Levels;
using Common.Logic.Pve;

namespace LocalServer.Features;

/// <summary>A level from its entry to its result. It is played on the client, which changes its own numbers first; each change is repeated here.</summary>
public sealed partial class LevelMatches(LevelMatches.Config config, LevelCatalog levels) : Feature<LevelMatches.State>,
    IServes<Wire.Pve.EpisodeMatchLobby.IServer>, IServes<Wire.Pve.EpisodeMatch.IServer>, IServes<Wire.Pve.CoreTransmitter.IServer>, IHears<LevelReached>
{
    /// <summary>Far more of anything than a level can hold.</summary>
    private const int MostCount = 200;

    public bool isPlaying => state.match != null;

    private Wire.Pve.EpisodeMatch.IClient.IReceiver client => Push<Wire.Pve.EpisodeMatch.IClient.IReceiver>();
    /// <summary>
    /// Requests that read this are refused while no level is open, which also stops a second result
    /// for the same level, as Close has cleared the match.
    /// </summary>
    private Match match => state.match ?? throw new Wire.RequestRefusedException("No level is being played");

    /// <summary>A level that was left is given up. One that died with the server is paid back.</summary>
    public override void OnLogin()
    {
        if (state.match is not { } open)
            return;
        // Closing counts as a loss and so reaches the win streak through Episodes.End; calling off
        // leaves streak and progress as they were.
        if (Get<Sessions>().isAfterBreakdown)
            CallOff(open);
        else
            Close(new LevelEnd(won: false, likes: 0));
    }

    public void On(LevelReached reached)
    {
        // LevelReached is raised only when the furthest level grows, so replaying earlier levels
        // brings no more tickets. That number is already raised here, so IsUnlocked is true for
        // these buffs.
        foreach (var buff in reached.level.infiniteSpendableBuffs)
            GetTickets(buff).Add(config.ticketsOnUnlock);
    }

    public void RequestMatch(MatchRequest matchRequest)
    {
        // Has to come before Enter, which takes the fee and the boosters.
        Require(state.match == null, "A level is being played");
        var entry = Get<Episodes>().Enter(matchRequest);
        var level = Get<Episodes>().level;
        // Prices, rewards and cue are copied, so a change of deck or config doesn't touch an open
        // level. Attempts are the level's own plus the bonus, such as 20 + 2 = 22.
        state.match = new Match(DrawId(), level.key, matchRequest, Get<Deck>().state.cueKey, config.attemptsPack, config.buffPack,
            entry.earnsLikes ? config.likes : null, config.gems[level.difficulty]) { attempts = level.attempts + entry.bonusHits };
        // Describe reads the stored match, so this can't move above the assignment.
        client.StartMatch(Describe(level, entry));
    }

    public void BuyAttempts(string matchId, int simulationId)
    {
        Require(matchId == match.id);
        // Charged first, so that nothing is added if it throws. The sum is kept for CallOff: two
        // packs at 50 gems give back 100.
        Get<Economy>().Charge(match.attemptsPack.price);
        match.attempts += match.attemptsPack.amount;
        match.gemsSpent += match.attemptsPack.price.amount;
    }

    public void BuyBuff(SpendableBuffType buffType, string matchId, int simulationId)
    {
        var tickets = GetUnlockedTickets(buffType, matchId);
        // Not added to gemsSpent, because bought tickets stay with the player after the level.
        Get<Economy>().Charge(match.buffPack.price);
        tickets.Add(match.buffPack.amount);
    }

    public void ConsumeBuff(SpendableBuffType buffType, string matchId, int simulationId)
    {
        GetUnlockedTickets(buffType, matchId).TakeOne();
        // One entry for each use, so a buff used twice is given back twice by CallOff.
        match.buffsSpent.Add(buffType);
    }

    public void RechargeCue(string cueKey)
    {
        Require(cueKey == match.cueKey);
        // The player asked for this refill, so an exchange is allowed, unlike in the automatic one
        // below.
        Get<CueCharges>().Refill(cueKey, exchangeForbidden: false);
    }

    /// <summary>
    /// The cue is compared first, so a wrong key uses no charge.
    /// </summary>
    public void ConsumeCueCharge(string cueKey) => Require(cueKey == match.cueKey && Get<CueCharges>().TryUse(cueKey));

    public void SetAutoChargeUp(string cueKey, bool isAutoChargeUp)
    {
        Require(cueKey == match.cueKey);
        var charges = Get<CueCharges>();
        charges.ChangeAutoChargeUp(cueKey, isAutoChargeUp);
        // Switching it on refills at once only if the cue is empty; with a charge left, nothing is
        // bought yet.
        if (isAutoChargeUp && charges.state[cueKey].value == 0)
            charges.TryRefill(cueKey, exchangeForbidden: true);
    }

    public void WriteMatchResult(MatchResultClientContext matchResultClientContext)
    {
        var (won, metrics, goals) = (matchResultClientContext.won, matchResultClientContext.metrics, levels.Get(match.levelKey).goals);
        // The keys of the streaks are numbers from the client as well, so they are held to the
        // same limits as the counts.
        int[] counts = [metrics.ballsPocketedCount, .. metrics.hitCombos.Values, .. metrics.streaks.Keys, .. metrics.streaks.Values];
        // Unspent attempts need only a lower limit here, because they are capped before they are
        // paid.
        Require(metrics.unspentAttemptsCount >= 0 && counts.All(count => count is >= 0 and <= MostCount), "The counts are impossible");
        // The goals are matched by index: with three, completedGoals must contain 0, 1 and 2. A
        // server that allows cheats skips this.
        Require(!won || server.options.allowsCheats || Enumerable.Range(0, goals.Length).All(metrics.completedGoals.Contains), "A win needs every goal");

        // Stays 0 for a lost level, which earns no gems either. For a win the unspent attempts are
        // capped: with 22 attempts and 5 balls pocketed, a reported 40 counts as 27.
        var likes = 0;
        if (won)
        {
            // a ball may win an attempt on its pocket
            var unspent = Math.Min(metrics.unspentAttemptsCount, match.attempts + metrics.ballsPocketedCount);
            // Takes the costs stored at the start and not those in config. The gems are granted
            // here, while the likes travel on in the LevelEnd for the likes event to count.
            var calculator = new MatchMetricsRewardsCalculator(match.likes, match.gems);
            Get<Economy>().Grant(new HardCurrencyGoodConfig(calculator.GetEarnHardCurrency(unspent)));
            likes = Math.Min(config.mostLikes, calculator.GetTotalPoints(new(metrics.ballsPocketedCount, unspent, metrics.hitCombos, metrics.streaks)));
        }
        Close(new LevelEnd(won, likes));
    }

    private void CallOff(Match open)
    {
        // Gives back the entry, the gems for attempts and the buffs used. No LevelEnded is raised
        // and no FinishMatch is sent.
        state.match = null;
        Get<Episodes>().Refund(open.request);
        Get<Economy>().Refund(new HardCurrencyPriceConfig(open.gemsSpent));
        foreach (var buff in open.buffsSpent)
            GetTickets(FindBuff(buff)).Add(1);
    }

    private void Close(LevelEnd end)
    {
        // Cleared before End, so whoever hears of the result already finds isPlaying false.
        // FinishMatch goes last, after the progress has been pushed.
        state.match = null;
        Get<Episodes>().End(end);
        client.FinishMatch(end.won);
    }

    /// <summary>
    /// Worked out from the levels reached so far and not saved; as the furthest level never goes
    /// down, a buff stays unlocked when the progress is set back.
    /// </summary>
    private bool IsUnlocked(BuffType buff) => Get<Episodes>().reachedLevels.Any(level => level.infiniteSpendableBuffs.Contains(buff));

    private PveTickets GetUnlockedTickets(SpendableBuffType buffType, string matchId)
    {
        var buff = FindBuff(buffType);
        Require(matchId == match.id && IsUnlocked(buff));
        return GetTickets(buff);
    }

    // by name: the wire numbers them differently
    private static BuffType FindBuff(SpendableBuffType buffType) => BuffTypes.spendable.FirstOrDefault(spendable => $"{spendable}" == $"{buffType}");

    /// <summary>
    /// A new spendable buff needs its own case here, or this throws when a level that lists it is
    /// reached.
    /// </summary>
    private PveTickets GetTickets(BuffType buff) => buff switch
    {
        BuffType.DragCueBall => Get<DragCueBallTickets>(),
        BuffType.BlastHit => Get<BlastHitTickets>(),
        BuffType.ReverseStep => Get<ReverseStepTickets>(),
        BuffType.RemoveClosedPocket => Get<RemoveClosedPocketTickets>(),
        _ => throw new ArgumentOutOfRangeException(nameof(buff), buff, "It can't be spent")
    };

    public sealed class State
    {
        /// <summary>
        /// Null between levels. OnLogin relies on finding a match here that was left open.
        /// </summary>
        public Match? match;
    }

    /// <summary>With the prices and rewards that the client was told.</summary>
    public sealed record Match(
        string id, string levelKey, MatchRequest request, string cueKey, Pack attemptsPack, Pack buffPack, MatchMetricsPointsCost? likes, MatchMetricsHardCurrencyCost gems)
    {
        /// <summary>Granted and bought.</summary>
        public int attempts;

        /// <summary>
        /// Attempts only, without the buff packs.
        /// </summary>
        public long gemsSpent;
        public List<SpendableBuffType> buffsSpent = [];
    }

    public sealed record Pack(int amount, HardCurrencyPriceConfig price);

    [ContentFile("Server/Pve/Levels")]
    public sealed record Config(Pack attemptsPack, Pack buffPack, int ticketsOnUnlock,
        Dictionary<LevelDifficulty, MatchMetricsHardCurrencyCost> gems, MatchMetricsPointsCost likes, int mostLikes) : IChecked
    {
        public void Check(Content content)
        {
            // An empty pack would take gems and give nothing.
            Content.Require(attemptsPack.amount > 0 && buffPack.amount > 0);
            // RequestMatch looks the gems up by difficulty and would throw on a missing one after
            // the entry was taken.
            Content.Require(Enum.GetValues<LevelDifficulty>().All(gems.ContainsKey), "every difficulty has its gems");
        }
    }
}
