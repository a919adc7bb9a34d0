/*
 * Stores the match result. hasWinner only tells that a context is set, even if its isWinner is
 * false.
 */
namespace Common.Core.Components.WinnerToShow;

public sealed class Component : IModel, IController
{
    public bool hasWinner => winnerContext != null;
    public WinnerContext? winnerContext { get; private set; }

    public void Set(WinnerContext winnerContext) => this.winnerContext = winnerContext;

    public void Clear() => winnerContext = null;
}
