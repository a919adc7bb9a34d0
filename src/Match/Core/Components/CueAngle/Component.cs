/*
 * Holds the cue's angle in degrees and the direction computed from it, and announces changes and
 * the bounds of a local one.
 */
using Quelnum;

namespace Common.Core.Components.CueAngle;

public sealed class Component : IModel, IController, IEvents
{
    /// <summary>
    /// Multiplier from degrees to the radians that SinCos expects, given in raw form.
    /// </summary>
    private static readonly quelnum _radiansPerDegree = quelnum.FromRaw(0x3c8efa35);

    public event Action? onStartLocalAngleChange;
    public event Action? onAngleChanged;
    public event Action? onStopLocalAngleChange;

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

    private void Turn(quelnum angle)
    {
        this.angle = angle;
        var (sin, cos) = QMath.SinCos(angle * _radiansPerDegree);
        // An angle of 0 gives (-1, 0) and 90 gives about (0, 1); normalizing removes rounding
        // error from the length.
        direction = QVector2.Normalize(new QVector2(-cos, sin));
    }
}
