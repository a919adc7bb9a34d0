/*
 * Holds the message about ball targets that is to be shown, or null when there is none; it raises
 * no event, so readers have to look for themselves.
 */
using Common.DataTypes;

namespace Common.Core.Components.BallsTargetsToShow;

public interface IModel
{
    MessageBallsTargets? messageBallsTargets { get; }
}

public interface IController
{
    void Set(MessageBallsTargets messageBallsTargets);
    void Reset();
}

public sealed class Component : IModel, IController
{
    public MessageBallsTargets? messageBallsTargets { get; private set; }

    public void Set(MessageBallsTargets messageBallsTargets) => this.messageBallsTargets = messageBallsTargets;

    public void Reset() => messageBallsTargets = null;
}
