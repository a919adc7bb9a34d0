using System.Collections;
using Common.Core.Configuration.Assets;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.MatchFinder;
using LocalServer.Matches;
using QuarnMobile.Network.Application;

namespace LocalServer.Features;

public enum EventKind
{
    WinStreak,
    VipBrawl
}

/// <summary>What an event asks a match for. Two players meet if kind and occurrence agree.</summary>
public sealed record EventTerms(EventKind kind, int occurrence, float botDifficulty, string? tablePresetKey = null);

public sealed record EventMatchResult(bool isWon, AccountProgressAppliedGood experience, int seasonTokens);

public sealed record EventMatchCounted(EventTerms terms, bool isWon);

/// <summary>The event may end now, if it has waited for this match.</summary>
public sealed record EventMatchCleared(EventTerms terms);

/// <summary>The live match of an event, from its search token to the confirmation of its result. Whoever finds no player gets the house bot.</summary>
public sealed class MatchFinder(MatchFinder.Config config, MatchServer matches) : Feature<MatchFinder.State>, IServes<IServer>, IServes<IParallelServer>
{
    /// <summary>From the search request until its answer.</summary>
    private Search? _search;

    /// <summary>The wish may overtake the search that it is meant for.</summary>
    private bool _isCancelled;

    public bool isFree => state.match == null;

    private LiveMatch? runningMatch => state.match?.id is { } id ? matches.Find(id) : null;

    public override void Fill(Snapshot snapshot) => snapshot.matchFinder = state.match switch
    {
        { isApplied: true } => new() { needNotifyCluster = true },
        { id: { } id, terms.kind: EventKind.WinStreak } match =>
            new() { matchInfo = new ServerContext.WinStreakMatchInfo { searchToken = match.token, matchId = id, matchActionId = match.actionId } },
        { id: { } id } match => new() { matchInfo = new ServerContext.VipBrawlMatchInfo { searchToken = match.token, matchId = id, matchActionId = match.actionId } },
        { terms.kind: EventKind.VipBrawl } match => new() { searchInfo = new ServerContext.VipBrawlSearchInfo { searchToken = match.token } },
        _ => new()
    };

    /// <summary>Back in time: the table decides again.</summary>
    public override void OnLogin()
    {
        if (runningMatch != null)
            state.match!.report = null;
    }

    /// <summary>
    /// Who leaves between the end and its result has it applied at once: only this session knows whether the player saw the end. Who leaves the table has
    /// lost, in case it goes before they return.
    /// </summary>
    public override void OnDisconnected()
    {
        (_search, _isCancelled) = (null, false);
        if (state.match is { report: not null } match)
            Confirm(match.terms.kind);
        else if (runningMatch is { isRunning: true } && !server.Get<Operator>().isStopping)
            state.match!.report = new(isWon: false);
    }

    public void SendSearchRequest(string searchToken)
    {
        Require(state.match is { id: null } && state.match.token == searchToken, "There is no such search");
        _search = new();
    }

    public IEnumerator AwaitSearchResult(RpcResult<BaseSearchResult> result)
    {
        var search = _search;
        if (IsSearching() && server.accounts.connected.Select(other => other.Get<MatchFinder>()).FirstOrDefault(CanMeet) is { } waiting)
            Start([waiting, this]);

        var start = server.timer.timestamp;
        yield return server.timer.WaitWhileWithTimeout(
            () => search is { found: null } && !_isCancelled && (server.timer.timestamp - start < config.searchAlone || server.accounts.connected.Count > 1),
            config.searchAmongOthers);

        if (IsSearching())
            Start([this]);
        _search = null;
        result.Set((BaseSearchResult?)search?.found ?? new CancelResult { matchActionId = state.match?.actionId ?? "" });
    }

    public void RequestSearchCancellation() => _isCancelled = true;

    public MatchSessionInfo RequestConnect() => new()
    {
        sessionToken = (runningMatch ?? throw new NoOngoingMatchFoundException()).GetToken(account), matchServerInfo = new() { host = matches.host }
    };

    internal EventMatch? Find(EventKind kind) => state.match?.terms.kind == kind ? state.match : null;

    /// <returns>The search token.</returns>
    internal string Open(EventTerms terms) => (state.match = new(terms, DrawId(), DrawId())).token;

    /// <summary>Pays once, and answers the same until the match is cleared.</summary>
    /// <returns>None for a match that never began, or died with the server.</returns>
    internal EventMatchResult? Apply(EventMatch match)
    {
        Require(runningMatch == null, "The match goes on");
        if (match.isApplied || match.id == null)
            return match.result;
        match.isApplied = true;
        if (match.report is { } report)
            match.result = Pay(match.terms, report);
        if (match.result == null)
            Get<MatchLetters>().TellOfCancellation();
        else if (!match.result.isWon)
            Get<MatchLetters>().TellOfLoss(match.id);
        return match.result;
    }

    /// <summary>No result can be shaken off this way: one that waits is applied first.</summary>
    internal void Confirm(EventKind kind)
    {
        if (Find(kind) is not { } match || runningMatch != null)
            return;
        Apply(match);
        (state.match, _search, _isCancelled) = (null, null, false);
        Raise(new EventMatchCleared(match.terms));
    }

    internal void FinishMissing(EventKind kind)
    {
        _isCancelled = false;
        if (Find(kind) is { id: null })
            Confirm(kind);
    }

    private bool IsSearching() => _search is { found: null } && !_isCancelled && state.match is { id: null };

    private bool CanMeet(MatchFinder other) =>
        other != this && other.IsSearching() && other.Find(state.match!.terms.kind)?.terms.occurrence == state.match.terms.occurrence;

    /// <param name="players">By seat; the house bot takes the one that is left.</param>
    private void Start(MatchFinder[] players)
    {
        var terms = state.match!.terms;
        var entrants = players.Select(player => (Entrant)player.Enter()).ToList();
        if (entrants.Count == 1)
            entrants.Add(Get<Bots>().Enter(Get<Clubs>().maxUnlockedClubIndex, terms.botDifficulty));

        var rules = new MatchRules(
            ClubTablesAsset.GetDifficulty(config.tableOfClubIndex), CallingPocketType.Ball8, ball8Fall: false) { tablePresetKey = terms.tablePresetKey };
        var match = matches.Start(rules, [.. entrants], (ended, outcome) => Commit(entrants, ended, outcome));
        foreach (var (seat, player) in players.Index())
        {
            player.state.match!.id = match.id;
            player._search!.found = new()
            {
                matchId = match.id,
                matchActionId = player.state.match.actionId,
                opponentInfo = entrants[1 - seat].profile.ToEventOpponent(),
            };
        }
    }

    private PlayerEntrant Enter()
    {
        Get<BotMatches>().LoseOpenMatch();
        Get<MatchEquipment>().Begin(withAssistant: false);
        Get<Timer>().TellTime(hasNews: true);
        return Get<MatchProfile>().Enter();
    }

    /// <summary>Nothing is paid yet: each client reads its old level first, and then asks for its result.</summary>
    private static void Commit(List<Entrant> entrants, LiveMatch ended, MatchOutcome? outcome)
    {
        foreach (var (seat, entrant) in entrants.Index())
        {
            if (outcome != null && entrant is PlayerEntrant player && player.account.Get<MatchFinder>().state.match is { } match && match.id == ended.id)
                match.report = MatchReport.Of(outcome, seat);
        }
    }

    private EventMatchResult Pay(EventTerms terms, MatchReport report)
    {
        var experience = Get<Economy>().GrantMatchExperience(report.isWon ? config.winExperience : config.lossExperience);
        var tokens = report.isWon ? Get<Seasons>().PayWin(assistantKey: null) : null;
        Get<Stats>().Count(report);
        Get<MissionCounter>().CountMatch(report);
        Get<MatchEquipment>().End(report.isWon);
        Raise(new EventMatchCounted(terms, report.isWon));
        return new(report.isWon, experience, tokens?.count ?? 0);
    }

    private sealed class Search
    {
        public SuccessResult? found;
    }

    public sealed record EventMatch(EventTerms terms, string token, string actionId)
    {
        /// <summary>Of the live match, once an opponent is found.</summary>
        public long? id;

        public MatchReport? report;
        public bool isApplied;
        public EventMatchResult? result;
    }

    public sealed class State
    {
        public EventMatch? match;
    }

    /// <param name="searchAmongOthers">While another player is online.</param>
    [ContentFile("Server/Events/Matches")]
    public sealed record Config(TimeSpan searchAlone, TimeSpan searchAmongOthers, int tableOfClubIndex, long winExperience, long lossExperience);
}
