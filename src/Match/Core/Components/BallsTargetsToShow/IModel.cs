/*
 * Gives the waiting targets message, null when there is none.
 */
using Common.DataTypes;

namespace Common.Core.Components.BallsTargetsToShow;

public interface IModel
{
    MessageBallsTargets? messageBallsTargets { get; }
}
