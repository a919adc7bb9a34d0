using Common.GameplayProtocols.Player.MatchFinder;

namespace LocalServer.Features;

/// <summary>The searches of events. No event hands out a search token, so there is never a search.</summary>
public sealed class MatchFinder : Feature, IServes<IServer>, IServes<IParallelServer>
{
    private static Wire.RequestRefusedException noSearch => new("There is no such search");

    public void SendSearchRequest(string searchToken) => throw noSearch;

    public BaseSearchResult AwaitSearchResult() => throw noSearch;

    public MatchSessionInfo RequestConnect() => throw noSearch;

    public void RequestSearchCancellation() => throw noSearch;
}
