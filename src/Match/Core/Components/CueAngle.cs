/*
 * Holds the cue's angle and the matching direction on the table. SetAngle updates both and then
 * raises onAngleChanged. The start and stop calls only pass on that a local change begins or ends;
 * they do not touch the angle or block SetAngle.
 */
using Billiard.Physics;
using Quelnum;

namespace Common.Core.Components.CueAngle;

public interface IModel
{
    /// <summary>In the table's plane, one unit long.</summary>
    QVector2 direction { get; }

    /// <summary>In degrees, not wrapped into a turn.</summary>
    quelnum angle { get; }
}

public interface IController
{
    void SetAngle(quelnum angle);
    void StartLocalAngleChange();
    void StopLocalAngleChange();
}

public interface IEvents
{
    event Action? onStartLocalAngleChange;
    event Action? onAngleChanged;
    event Action? onStopLocalAngleChange;
}

public sealed class Component : IModel, IController, IEvents
{
    public event Action? onStartLocalAngleChange;
    public event Action? onAngleChanged;
    public event Action? onStopLocalAngleChange;

    /// <summary>
    /// Sets the starting pair without an event, as nobody can have subscribed yet.
    /// </summary>
    public Component(quelnum angle) => Turn(angle);

    public quelnum angle { get; private set; }
    public QVector2 direction { get; private set; }

    public void SetAngle(quelnum angle)
    {
        Turn(angle);
        onAngleChanged?.Invoke();
    }

    public void StartLocalAngleChange() => onStartLocalAngleChange?.Invoke();

    public void StopLocalAngleChange() => onStopLocalAngleChange?.Invoke();

    /// <summary>
    /// The one place that writes either property, which keeps angle and direction in step.
    /// </summary>
    private void Turn(quelnum angle)
    {
        this.angle = angle;
        direction = Utilities.GetAngleDegDirection(angle);
    }
}
