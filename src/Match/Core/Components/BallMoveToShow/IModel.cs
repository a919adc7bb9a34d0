/*
 * Lets the display check for a waiting move and read it.
 */
namespace Common.Core.Components.BallMoveToShow;

public interface IModel
{
    bool HasMoveContext();
    BallMoveContext? GetMoveContext();
}
