/*
 * Lets a caller replace the player's target group.
 */
using Common.DataTypes;

namespace Common.Core.Components.PlayerBallsTarget;

public interface IController
{
    void Set(PlayerBallsTargets targets);
}
