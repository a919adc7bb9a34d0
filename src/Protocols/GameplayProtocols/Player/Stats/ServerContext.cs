/*
 * Holds running match totals; losses have no field of their own.
 */
namespace Common.GameplayProtocols.Player.Stats;

public sealed class ServerContext
{
    public long softCurrencyEarned;
    public int totalMatches;
    public int wonMatches;
    public int currentWinStreak;
    public int highestWinStreak;
    public int ballsPotted;
    public int clearTables;
}
