namespace LocalServer.Features;

public sealed record MatchCounted(bool isWon);

/// <summary>The matches of a lifetime. The client counts along by the same rules.</summary>
public sealed class Stats : Feature<Wire.Stats.ServerContext>
{
    private Wire.Stats.IClient.IReceiver client => Push<Wire.Stats.IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.stats = state;

    public void CountWin(int ballsPotted, long chipsEarned, bool isClearTable)
    {
        state.wonMatches++;
        state.softCurrencyEarned += chipsEarned;
        state.highestWinStreak = Math.Max(state.highestWinStreak, ++state.currentWinStreak);
        if (isClearTable)
            state.clearTables++;
        client.ReportMatchWon(ballsPotted, chipsEarned, isClearTable);
        Count(isWon: true, ballsPotted);
    }

    public void CountLoss(int ballsPotted)
    {
        state.currentWinStreak = 0;
        client.ReportMatchLose(ballsPotted);
        Count(isWon: false, ballsPotted);
    }

    private void Count(bool isWon, int ballsPotted)
    {
        state.totalMatches++;
        state.ballsPotted += ballsPotted;
        Raise(new MatchCounted(isWon));
    }
}
