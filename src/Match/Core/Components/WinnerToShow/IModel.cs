/*
 * Tells whether there is a result and which; null means none.
 */
namespace Common.Core.Components.WinnerToShow;

public interface IModel
{
    bool hasWinner { get; }
    WinnerContext? winnerContext { get; }
}
