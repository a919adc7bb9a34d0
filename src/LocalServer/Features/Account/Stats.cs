/*
 * Count books one finished match into the lifetime totals, tells the client of the win or loss,
 * and raises MatchCounted last, so that those who hear it read totals that already include this
 * match.
 */
namespace LocalServer.Features;

public sealed record MatchCounted(bool isWon);

/// <summary>The matches of a lifetime, those of events included. The client counts along by the same rules.</summary>
public sealed class Stats : Feature<Wire.Stats.ServerContext>
{
    private Wire.Stats.IClient.IReceiver client => Push<Wire.Stats.IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.stats = state;

    /// <summary>
    /// Chips are booked and pushed only for a win; on a loss chipsEarned is ignored.
    /// </summary>
    public void Count(MatchReport report, long chipsEarned = 0)
    {
        state.totalMatches++;
        state.ballsPotted += report.pottedBalls;
        if (report.isWon)
        {
            state.wonMatches++;
            state.softCurrencyEarned += chipsEarned;
            // The streak grows before the comparison: at 3 with a best of 3, a win stores 4 in
            // both.
            state.highestWinStreak = Math.Max(state.highestWinStreak, ++state.currentWinStreak);
            if (report.isClearTable)
                state.clearTables++;
            client.ReportMatchWon(report.pottedBalls, chipsEarned, report.isClearTable);
        }
        else
        {
            state.currentWinStreak = 0;
            client.ReportMatchLose(report.pottedBalls);
        }
        Raise(new MatchCounted(report.isWon));
    }
}
