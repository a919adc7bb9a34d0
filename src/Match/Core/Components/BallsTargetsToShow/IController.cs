/*
 * Sets the targets message to show, or clears it again.
 */
using Common.DataTypes;

namespace Common.Core.Components.BallsTargetsToShow;

public interface IController
{
    void Set(MessageBallsTargets messageBallsTargets);
    void Reset();
}
