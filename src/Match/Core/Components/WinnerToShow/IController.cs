/*
 * Sets the result to show, or removes it again with Clear.
 */
namespace Common.Core.Components.WinnerToShow;

public interface IController
{
    void Set(WinnerContext winnerContext);
    void Clear();
}
