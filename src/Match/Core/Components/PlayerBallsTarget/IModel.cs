/*
 * Gives the target group for reading, with a membership test.
 */
using Common.DataTypes;

namespace Common.Core.Components.PlayerBallsTarget;

public interface IModel
{
    PlayerBallsTargets targets { get; }
    bool IsPlayerTargetBall(PlayerBallsTargets ballType);
}
