/*
 * Describes a match result. A new context says not won, for the Regular reason, until its fields
 * are set.
 */
namespace Common.Core.Components.WinnerToShow;

public class WinnerContext
{
    /// <summary>The local player won.</summary>
    public bool isWinner;
    public Reason reason;

    public enum Reason
    {
        Regular = 0,
        Denial = 1,
        PerfectRaw = 2,
    }
}
