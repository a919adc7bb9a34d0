/*
 * Shows what an event's match had left open and sends the steps of a search to the server.
 * SendSearchRequest starts a search and returns nothing, AwaitSearchResult brings the outcome, and
 * RequestConnect asks for the session. The component takes no calls from the server and writes
 * nothing to the state, so isIdle and its neighbours don't follow a search that is made later.
 */
using Common.GameplayProtocols.Player.MatchFinder;

namespace Client.Player.Pvp.MatchFinder;

/// <summary>What was still open of an event's match at the login. It never changes.</summary>
public interface IModel
{
    bool isIdle { get; }
    bool hasMatchInfo { get; }
    bool hasSearchInfo { get; }
    bool needNotifyCluster { get; }

    T GetTypedMatchInfo<T>() where T : ServerContext.BaseMatchInfo;
    T GetTypedSearchInfo<T>() where T : ServerContext.BaseSearchInfo;
}

public interface IController
{
    /// <summary>How it went is told by <see cref="AwaitSearchResult"/>.</summary>
    void SendSearchRequest(string searchToken);

    IAsyncOperation<BaseSearchResult> AwaitSearchResult();
    IAsyncOperation RequestSearchCancellation();
    IAsyncOperation<MatchSessionInfo> RequestConnect();
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : IModel, IController
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();
    private readonly IParallelServer.ISender _parallelServer = context.GetSender<IParallelServer.ISender>();

    public bool isIdle => !hasMatchInfo && !hasSearchInfo && !needNotifyCluster;
    public bool hasMatchInfo => state.matchInfo != null;
    public bool hasSearchInfo => state.searchInfo != null;
    public bool needNotifyCluster => state.needNotifyCluster;

    public T GetTypedMatchInfo<T>() where T : ServerContext.BaseMatchInfo => Cast<T>(state.matchInfo, "MatchInfo not set");

    public T GetTypedSearchInfo<T>() where T : ServerContext.BaseSearchInfo => Cast<T>(state.searchInfo, "SearchInfo not set");

    public void SendSearchRequest(string searchToken) => _server.SendSearchRequest(searchToken);

    public IAsyncOperation<BaseSearchResult> AwaitSearchResult() => _server.AwaitSearchResult();

    /// <summary>
    /// Uses the parallel sender, so it doesn't go through the one on which AwaitSearchResult may
    /// still be waiting.
    /// </summary>
    public IAsyncOperation RequestSearchCancellation() => _parallelServer.RequestSearchCancellation();

    public IAsyncOperation<MatchSessionInfo> RequestConnect() => _server.RequestConnect();

    /// <summary>
    /// Absent info and a wrong type fail differently: null gives InvalidOperationException with the
    /// wanted type's name in Data, while an object of another type makes the cast throw
    /// InvalidCastException without it.
    /// </summary>
    private static T Cast<T>(object? info, string absence) =>
        (T)(info ?? throw new InvalidOperationException(absence) { Data = { ["TargetTypeName"] = typeof(T).Name } });
}
