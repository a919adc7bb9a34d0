/*
 * Reports what the player had left open in matchmaking and passes search, connection and result
 * requests to the server. The state isn't written here: FindMatch doesn't set searching, and
 * GetMatchResult doesn't clear inMatch. Callers must therefore follow a new match through the
 * returned operations, not through the model.
 */
using Common.GameplayProtocols.Player.Matchmaking;

namespace Client.Player.Matchmaking;

/// <summary>What was still open at the login. It never changes.</summary>
public interface IModel
{
    bool searching { get; }
    bool inMatch { get; }
    bool needNotifyCluster { get; }
    bool needFinished { get; }
    MatchInfo? matchInfo { get; }
}

public interface IController
{
    IAsyncOperation<BaseSearchResult> FindMatch(SearchInfo searchInfo);

    /// <summary>While <see cref="FindMatch"/> still waits for its answer.</summary>
    IAsyncOperation CancelMatchSearch();

    /// <summary>Of the search that was open at the login.</summary>
    IAsyncOperation<BaseSearchResult> GetMatchSearchResult();

    IAsyncOperation<MatchSessionInfo> RequestConnect();
    IAsyncOperation<BaseMatchResult> GetMatchResult();
    IAsyncOperation NotifyCluster();
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : IModel, IController
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();
    private readonly IParallelServer.ISender _parallelServer = context.GetSender<IParallelServer.ISender>();

    public bool searching => state.searchInfo != null;
    public bool inMatch => matchInfo != null;
    public bool needNotifyCluster => state.needNotifyCluster;
    /// <summary>
    /// One open item is enough: with no search and no match, needNotifyCluster alone makes it true.
    /// It stays true after NotifyCluster has been called, so it can't serve as a sign that the work
    /// is done.
    /// </summary>
    public bool needFinished => searching || inMatch || needNotifyCluster;
    public MatchInfo? matchInfo => state.matchInfo;

    public IAsyncOperation<BaseSearchResult> FindMatch(SearchInfo searchInfo) => _server.FindMatch(searchInfo);

    /// <summary>
    /// Sent by the parallel sender, apart from the one that carries the waiting FindMatch.
    /// </summary>
    public IAsyncOperation CancelMatchSearch() => _parallelServer.RequestSearchCancellation();

    public IAsyncOperation<BaseSearchResult> GetMatchSearchResult() => _server.GetMatchSearchResult();

    public IAsyncOperation<MatchSessionInfo> RequestConnect() => _server.RequestConnect();

    public IAsyncOperation<BaseMatchResult> GetMatchResult() => _server.GetMatchResult();

    public IAsyncOperation NotifyCluster() => _server.NotifyCluster();
}
