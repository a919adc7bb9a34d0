/*
 * Brings a player into a live club match and later hands out its result. FindMatch seats a
 * beginner against a house bot, pairs the caller with someone already searching the club, or waits
 * to be found. Seat records the open match in the state, RequestConnect gives access to it while
 * it runs, and the commit callbacks store how it ended. GetMatchResult then settles it once and
 * keeps the answer until NotifyCluster confirms it. The pending search lives in _search, a shared
 * object through which another player's request can answer this one.
 */
using System.Collections;
using Common.Core.Configuration.Assets;
using Common.GameplayProtocols.Player.Matchmaking;
using LocalServer.Matches;
using QuarnMobile.Network.Application;

namespace LocalServer.Features;

/// <summary>
/// A live match in a club, from the search for an opponent to its result. The search costs nothing; when it finds nobody,
/// the client asks for a bot.
/// </summary>
public sealed class Matchmaking(Matchmaking.Config config, Clubs.Config clubs, MatchServer matches)
    : Feature<Matchmaking.State>, IServes<IServer>, IServes<IParallelServer>
{
    /// <summary>While a request waits for its answer.</summary>
    private Search? _search;

    /// <summary>
    /// Null both without an open match and when the match server no longer finds it.
    /// </summary>
    private LiveMatch? runningMatch => state.match is { } match ? matches.Find(match.id) : null;

    public override void Fill(Snapshot snapshot)
    {
        snapshot.matchmaking = new()
        {
            searchInfo = state.search,
            matchInfo = state.match is { } match ? new() { matchId = match.id, matchActionId = match.actionId } : null,
            needNotifyCluster = state.appliedResult != null
        };
    }

    /// <summary>Who leaves between the end and its result has it applied at once: only this session knows whether the player saw the end.</summary>
    public override void OnDisconnected()
    {
        // Without _search nobody can pair with the player who left.
        _search = null;
        // A match without an end stays open, so the player can come back to it through
        // RequestConnect.
        if (state.match?.end == null)
            return;
        GetMatchResult();
        // Confirms in the client's place, so the result is not reported as pending at the next
        // login.
        NotifyCluster();
    }

    public IEnumerator FindMatch(RpcResult<BaseSearchResult> result, SearchInfo searchInfo)
    {
        var search = new Search(searchInfo.clubIndex, DrawId());
        var isFree = _search == null && state.match == null;
        // The tutorial goes before the entry check and uses club 0, whichever club was asked for.
        if (isFree && Get<TutorialMatches>().isDue)
        {
            result.Set(SeatHouseBot(search with { clubIndex = 0 }));
            yield break;
        }

        if (!isFree || !Get<ClubMatches>().CanEnter(search.clubIndex))
        {
            result.Set(new CancelResult { matchActionId = search.actionId });
            yield break;
        }

        // The caller can't find itself here, as its own _search is still null.
        if (server.accounts.connected.Select(other => other.Get<Matchmaking>()).FirstOrDefault(other => other.IsSearching(search.clubIndex)) is { } found)
        {
            result.Set(Pair(found, search));
            yield break;
        }

        (_search, state.search) = (search, searchInfo);
        var start = server.timer.timestamp;
        // With searchAlone at 5 seconds and searchAmongOthers at 20, a lone player waits 5
        // seconds. If someone else is connected the wait goes on up to 20, but ends early if that
        // player leaves after the fifth second.
        yield return server.timer.WaitWhileWithTimeout(
            () => search.result == null && (server.timer.timestamp - start < config.searchAlone || server.accounts.connected.Count > 1),
            config.searchAmongOthers);
        (_search, state.search) = (null, null);
        // The local search is the same object that Pair or a cancellation wrote to, so its result
        // is still there after _search is cleared. No result means that the time ran out.
        result.Set(search.result ?? new TimeoutResult { matchActionId = search.actionId });
    }

    /// <summary>
    /// The first answer wins: a cancellation that arrives after the pairing leaves the pairing in
    /// place, and without a search it does nothing.
    /// </summary>
    public void RequestSearchCancellation() => _search?.result ??= new CancelResult { matchActionId = _search.actionId };

    /// <summary>Of a search that ended with its connection.</summary>
    public BaseSearchResult GetMatchSearchResult()
    {
        state.search = null;
        return new CancelResult { matchActionId = "" };
    }

    public MatchSessionInfo RequestConnect()
    {
        // Throws when there is no match to join, including one that has already ended on the match
        // server.
        var match = runningMatch ?? throw new NoOngoingMatchFoundException();
        var clubIndex = state.match!.clubIndex;
        return new()
        {
            matchServerInfo = new() { host = matches.host },
            sessionToken = match.GetToken(account),
            forfeitContext = Get<ClubMatches>().GetForfeit(clubIndex),
            rewardContext = new() { softCurrencyReward = clubs.clubs[clubIndex].prize },
            clubIndex = clubIndex
        };
    }

    public BaseMatchResult GetMatchResult()
    {
        Require(runningMatch == null, "The match goes on");
        // Apply runs while the match is still open, and only then is the match swapped for its
        // result. Asking again returns the stored result without paying twice, and after the
        // confirmation it gives ExpiredMatchResult.
        if (state.match is { } match)
            (state.match, state.appliedResult) = (null, Apply(match));
        return state.appliedResult ?? new ExpiredMatchResult();
    }

    public void NotifyCluster() => state.appliedResult = null;

    /// <summary>
    /// An answered search stays in _search until its own request resumes, so the null result keeps
    /// it from being paired twice. Entry is checked again because the player's means may have
    /// changed during the wait.
    /// </summary>
    private bool IsSearching(int clubIndex) => _search is { result: null } && _search.clubIndex == clubIndex && Get<ClubMatches>().CanEnter(clubIndex);

    /// <summary>Answers the one who waited, and gives the answer for this player.</summary>
    private SuccessResult Pair(Matchmaking waiting, Search search)
    {
        var (clubIndex, waitingSearch) = (search.clubIndex, waiting._search!);
        // This request belongs to the other player, so the waiting account's time-driven state is
        // brought up to date before it enters.
        waiting.account.CatchUp();
        // The order fixes the seats: the waiting player is 0 and the caller 1, and Commit relies
        // on it.
        PlayerEntrant[] entrants = [waiting.Enter(clubIndex), Enter(clubIndex)];
        var match = matches.Start(GetRules(clubIndex), entrants, (ended, outcome) => Commit(entrants, ended, outcome));
        var answer = Seat(match, search, opponent: entrants[0]);
        // Seat runs before the result is set, so the waiting request wakes only when its match is
        // already recorded.
        waitingSearch.result = waiting.Seat(match, waitingSearch, opponent: entrants[1]);
        return answer;
    }

    /// <summary>A beginner never waits for another player, and so is never found by one.</summary>
    private SuccessResult SeatHouseBot(Search search)
    {
        var (tutorial, club) = (Get<TutorialMatches>(), clubs.clubs[search.clubIndex]);
        // Comes before the player enters the club below, so the fee is covered by then.
        tutorial.CoverFee(club.fee);
        var bot = Get<Bots>().Enter(search.clubIndex, tutorial.botDifficulty);
        // Breaker 0 is the player, who is first in the list of entrants; the bot has seat 1.
        var rules = GetRules(search.clubIndex) with { breakerIndex = 0, isFirstMatch = tutorial.isFirst, isPlayAssistEnabled = tutorial.isFirst };
        var player = Enter(search.clubIndex);
        return Seat(matches.Start(rules, [player, bot], (ended, outcome) => CommitAgainstBot(player.account, club, ended, outcome)), search, opponent: bot);
    }

    private MatchRules GetRules(int clubIndex) => new(ClubTablesAsset.GetDifficulty(clubIndex), clubs.clubs[clubIndex].calledPocket, ClubTablesAsset.IsEasy(clubIndex));

    private PlayerEntrant Enter(int clubIndex)
    {
        // An open bot match is given up as lost before the player enters the club.
        Get<BotMatches>().LoseOpenMatch();
        Get<ClubMatches>().Enter(clubIndex);
        Get<Timer>().TellTime(hasNews: true);
        return Get<MatchProfile>().Enter();
    }

    private SuccessResult Seat(LiveMatch match, Search search, Entrant opponent)
    {
        // Replaces the whole state, which also drops the stored search and any result not yet
        // confirmed.
        state = new() { match = new(match.id, search.actionId, search.clubIndex) };
        return new() { matchId = match.id, matchActionId = search.actionId, opponentInfo = opponent.profile.ToClubOpponent() };
    }

    /// <summary>Nothing is paid yet: each client reads its old numbers first, and then asks for its result.</summary>
    private static void Commit(PlayerEntrant[] entrants, LiveMatch match, MatchOutcome? outcome)
    {
        // Without an outcome the end stays null, and Apply later calls the match off.
        if (outcome == null)
            return;
        var players = Array.ConvertAll(entrants, entrant => entrant.account.Get<Matchmaking>());
        // Both players must still have this match open, as Foresee reads the club from it. If one
        // has moved on, neither gets an end.
        if (players.Any(player => player.state.match?.id != match.id))
            return;
        foreach (var (seat, player) in players.Index())
            player.state.match!.end = new(MatchReport.Of(outcome, seat), players[1 - seat].Foresee(MatchReport.Of(outcome, 1 - seat)));
    }

    private static void CommitAgainstBot(Account player, Club club, LiveMatch match, MatchOutcome? outcome)
    {
        if (outcome == null || player.Get<Matchmaking>().state.match is not { } open || open.id != match.id)
            return;
        // The player took seat 0 in SeatHouseBot.
        var report = MatchReport.Of(outcome, seat: 0);
        // A bot has no account to reckon with, so its numbers come from the club. With a fee of
        // 100, 10 points for a win and -5 for a loss, a beaten bot shows 0 chips and -5 points, a
        // winning one 200 chips and 10 points.
        open.end = new(report, new()
        {
            softCurrencyReward = new() { newAmount = report.isWon ? 0 : club.prize, modifiers = [] },
            clubPointsDiff = report.isWon ? club.lossPoints : club.winPoints
        });
    }

    private OpponentDelta Foresee(MatchReport report)
    {
        // Reckon and not Settle, since paying waits until the player asks for the result.
        var reward = Get<ClubMatches>().Reckon(state.match!.clubIndex, report).reward;
        return new()
        {
            // the difference is all that an opponent may know of a balance
            softCurrencyReward = new() { newAmount = reward.softCurrencyReward, modifiers = [] },
            softCurrencyBonus = reward.softCurrencyBonus,
            clubPointsDiff = reward.clubPointsDiff,
            clubPointsBonus = reward.clubPointsBonus,
            assistantPointsReward = Convert(reward.assistantPointsReward)
        };
    }

    private BaseMatchResult Apply(OpenMatch match)
    {
        // A match that is gone but never got an end is called off instead of settled.
        if (match.end is not { } end)
        {
            Get<ClubMatches>().CallOff(match.clubIndex);
            return new CancelledMatchResult();
        }

        var settlement = Get<ClubMatches>().Settle(match.clubIndex, end.report);
        var (reward, prize) = (settlement.reward, settlement.paidPrize!);
        // the very first match pays whatever its result
        if (!end.report.isWon && reward.softCurrencyReward == 0)
            Get<MatchLetters>().TellOfLoss(match.id);
        // The bonus is added to the prize's amount and also reported on its own: 1200 with a bonus
        // of 50 is sent as 1250 and 50.
        prize.newAmount += reward.softCurrencyBonus;
        return new AppliedMatchResult
        {
            won = end.report.isWon,
            clubIndex = match.clubIndex,
            opponentDelta = end.opponentDelta,
            localPlayerDelta = new()
            {
                softCurrencyReward = prize,
                softCurrencyBonus = reward.softCurrencyBonus,
                clubPointsDiff = reward.clubPointsDiff,
                clubPointsBonus = reward.clubPointsBonus,
                assistantPointsReward = Convert(reward.assistantPointsReward),
                slotReward = reward.slotReward is { } box ? new() { presetKey = box.presetKey, inSlot = box.inSlot } : null,
                additionalReward = reward.additionalReward is { } extra ? new() { appliedGood = extra.appliedGood } : null,
                seasonTokens = reward.seasonTokens is { } tokens ? new() { count = tokens.count, multiplier = tokens.multiplier } : new(),
                accountProgressReward = new() { appliedGood = reward.accountProgressReward?.appliedGood }
            }
        };
    }

    private static AssistantPointsReward? Convert(Wire.ClubMatch.MatchResultServerContext.AssistantPointsReward? points) =>
        points == null ? null : new() { assistantKey = points.assistantKey, pointsDiff = points.pointsDiff };

    private sealed record Search(int clubIndex, string actionId)
    {
        /// <summary>
        /// Null while the search is open; setting it ends the wait in FindMatch.
        /// </summary>
        public BaseSearchResult? result;
    }

    public sealed record MatchEnd(MatchReport report, OpponentDelta opponentDelta);

    public sealed record OpenMatch(long id, string actionId, int clubIndex)
    {
        public MatchEnd? end;
    }

    public sealed class State
    {
        /// <summary>
        /// Outlives a cut connection, until GetMatchSearchResult clears it.
        /// </summary>
        public SearchInfo? search;

        /// <summary>From the pairing until its result is applied.</summary>
        public OpenMatch? match;

        /// <summary>Until the client has confirmed it.</summary>
        public BaseMatchResult? appliedResult;
    }

    /// <param name="searchAlone">An answer at once would leave the search screen's exit dead.</param>
    /// <param name="searchAmongOthers">While another player is online.</param>
    [ContentFile("Server/Matchmaking")]
    public sealed record Config(TimeSpan searchAlone, TimeSpan searchAmongOthers);
}
