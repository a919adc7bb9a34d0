using System.Collections;
using Common.GameplayProtocols.Player.Matchmaking;
using QuarnMobile.Network.Application;

namespace LocalServer.Features;

/// <summary>The search for an opponent. It costs nothing; when it finds nobody, the client asks for a bot.</summary>
public sealed class Matchmaking : Feature, IServes<IServer>, IServes<IParallelServer>
{
    // an answer at once would leave the search screen's exit dead
    private static readonly TimeSpan _searchTime = TimeSpan.FromSeconds(3);

    private bool _isCancelled;

    public override void Fill(Snapshot snapshot) => (snapshot.matchmaking, snapshot.matchFinder) = (new(), new());

    public IEnumerator FindMatch(RpcResult<BaseSearchResult> result, SearchInfo searchInfo)
    {
        var matchActionId = random.GetHexString(16, lowercase: true);
        _isCancelled = !Get<ClubMatches>().CanEnter(searchInfo.clubIndex);
        yield return server.timer.WaitWhileWithTimeout(() => !_isCancelled, _searchTime);
        result.Set(_isCancelled ? new CancelResult { matchActionId = matchActionId } : new TimeoutResult { matchActionId = matchActionId });
    }

    public void RequestSearchCancellation() => _isCancelled = true;

    public BaseSearchResult GetMatchSearchResult() => new CancelResult { matchActionId = "" };

    public MatchSessionInfo RequestConnect() => throw new NoOngoingMatchFoundException();

    public BaseMatchResult GetMatchResult() => new ExpiredMatchResult();

    /// <summary>A search that nobody answered leaves nothing to forget.</summary>
    public void NotifyCluster()
    {
    }
}
