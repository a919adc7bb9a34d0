/*
 * Keeps the player's match statistics up to date on the client. The server reports only what one
 * match brought, and the totals are worked out here on the shared state, so each report must be
 * applied exactly once. Wins and losses both end in CountMatch, which raises the event.
 */
using Common.GameplayProtocols.Player.Stats;

namespace Client.Player.Stats;

public interface IModel
{
    long softCurrencyEarned { get; }
    int totalMatches { get; }
    int wonMatches { get; }
    int currentWinStreak { get; }
    int highestWinStreak { get; }
    int ballsPotted { get; }
    int clearTables { get; }
}

public interface IEvents
{
    event Action? onStatsChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
{
    public event Action? onStatsChanged;

    public long softCurrencyEarned => state.softCurrencyEarned;
    public int totalMatches => state.totalMatches;
    public int wonMatches => state.wonMatches;
    public int currentWinStreak => state.currentWinStreak;
    public int highestWinStreak => state.highestWinStreak;
    public int ballsPotted => state.ballsPotted;
    public int clearTables => state.clearTables;

    void IClient.IReceiver.ReportMatchWon(int ballsPotted, long softCurrencyEarned, bool clearTable)
    {
        state.softCurrencyEarned += softCurrencyEarned;
        state.wonMatches++;
        state.currentWinStreak++;
        // Needs the streak already raised. With a best of 5, a streak going from 5 to 6 lifts the
        // best to 6, while one going from 2 to 3 leaves it at 5.
        state.highestWinStreak = Math.Max(state.highestWinStreak, state.currentWinStreak);
        if (clearTable)
            state.clearTables++;
        // Comes last because it raises the event, and by then the other numbers must be in place.
        CountMatch(ballsPotted);
    }

    void IClient.IReceiver.ReportMatchLose(int ballsPotted)
    {
        // Only the current streak ends; the highest one stays.
        state.currentWinStreak = 0;
        CountMatch(ballsPotted);
    }

    private void CountMatch(int ballsPotted)
    {
        state.totalMatches++;
        state.ballsPotted += ballsPotted;
        onStatsChanged?.Invoke();
    }
}
