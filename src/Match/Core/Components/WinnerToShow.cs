/*
 * Holds the match result to show, or null while there is none. Both properties rest on one
 * reference, so they can't disagree.
 */
namespace Common.Core.Components.WinnerToShow;

public class WinnerContext
{
    /// <summary>The local player won.</summary>
    public bool isWinner;
    public Reason reason;

    /// <summary>Before the table could decide the match.</summary>
    public bool hasOpponentLeft;

    public enum Reason
    {
        Regular = 0,
        Denial = 1,
        PerfectRaw = 2,
    }
}

public interface IModel
{
    bool hasWinner { get; }
    WinnerContext? winnerContext { get; }
}

public interface IController
{
    void Set(WinnerContext winnerContext);
    void Clear();
}

public sealed class Component : IModel, IController
{
    /// <summary>
    /// True for any context, also for one whose isWinner is false.
    /// </summary>
    public bool hasWinner => winnerContext != null;
    /// <summary>
    /// Kept by reference, so a later change to the context's fields shows here.
    /// </summary>
    public WinnerContext? winnerContext { get; private set; }

    public void Set(WinnerContext winnerContext) => this.winnerContext = winnerContext;

    public void Clear() => winnerContext = null;
}
