namespace LocalServer.Features;

/// <summary>Asks for a rating after wins, until the player has seen the question. At a login nobody would be listening.</summary>
public sealed class RateUs : Feature<RateUs.State>, IServes<Wire.RateUs.IServer>, IHears<MatchCounted>
{
    private const int FirstWinToAsk = 5;

    private Wire.RateUs.IClient.IReceiver client => Push<Wire.RateUs.IClient.IReceiver>();

    public void On(MatchCounted match)
    {
        if (match.isWon && !state.isWatched && Get<Stats>().state.wonMatches >= FirstWinToAsk)
            client.SetNeedWatch();
    }

    public void SetWatched()
    {
        state.isWatched = true;
        client.SetWatched();
    }

    public sealed class State
    {
        public bool isWatched;
    }
}
