/*
 * Signals each request to show the highlighting.
 */
namespace Common.Core.Components.BallDragHighlightingToShow;

public interface IEvents
{
    event Action? onBecomeDirty;
}
