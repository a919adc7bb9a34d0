/*
 * Fills the slot with a move and empties it once shown.
 */
namespace Common.Core.Components.BallMoveToShow;

public interface IController
{
    void Set(BallMoveContext context);
    void SetShown();
}
