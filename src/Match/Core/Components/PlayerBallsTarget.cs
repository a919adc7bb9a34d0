/*
 * Holds a player's target group and answers whether a ball type belongs to it.
 */
using Common.DataTypes;

namespace Common.Core.Components.PlayerBallsTarget;

public interface IModel
{
    PlayerBallsTargets targets { get; }
    bool IsPlayerTargetBall(PlayerBallsTargets ballType);
}

public interface IController
{
    void Set(PlayerBallsTargets targets);
}

public interface IEvents
{
    event Action? onTargetBallsChanged;
}

public sealed class Component(PlayerBallsTargets targets) : IModel, IController, IEvents
{
    public event Action? onTargetBallsChanged;

    public PlayerBallsTargets targets { get; private set; } = targets;

    /// <summary>
    /// With None, solids and stripes both count but Cue doesn't. With Solids, only Solids matches.
    /// </summary>
    public bool IsPlayerTargetBall(PlayerBallsTargets ballType) => targets switch
    {
        PlayerBallsTargets.None => ballType is PlayerBallsTargets.Solids or PlayerBallsTargets.Stripes,
        PlayerBallsTargets.Cue => false,
        _ => ballType == targets,
    };

    public void Set(PlayerBallsTargets targets)
    {
        // Setting the same group again raises no event, so listeners run only on a real change.
        if (this.targets == targets)
            return;
        this.targets = targets;
        onTargetBallsChanged?.Invoke();
    }
}
