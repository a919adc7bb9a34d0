/*
 * Builds the transition list for states that only advance.
 */
namespace QuarnMobile.Network.Utilities;

public static class Transitions
{
    /// <summary>From each state to every later one.</summary>
    public static (TState from, TState to)[] Forward<TState>() where TState : struct, Enum
    {
        // Sorted by numeric value: three states give three pairs, and the last state has no way
        // out.
        var states = Enum.GetValues<TState>();
        return [.. states.SelectMany((from, index) => states.Skip(index + 1).Select(to => (from, to)))];
    }
}
