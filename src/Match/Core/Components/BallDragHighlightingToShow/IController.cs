/*
 * Requests the highlighting and marks it as shown afterwards.
 */
namespace Common.Core.Components.BallDragHighlightingToShow;

public interface IController
{
    void SetDirty();
    void SetShown();
}
