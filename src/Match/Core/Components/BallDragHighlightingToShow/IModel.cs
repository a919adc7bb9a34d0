/*
 * Tells whether a requested highlighting is still to be shown.
 */
namespace Common.Core.Components.BallDragHighlightingToShow;

public interface IModel
{
    bool isDirty { get; }
}
