/*
 * Raises the pending flag, or clears it after the showing.
 */
namespace Common.Core.Components.ReverseStepToShow;

public interface IController
{
    void SetNeedToShow();
    void SetShown();
}
