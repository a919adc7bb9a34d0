using Quelnum;

namespace Common.Core.Components.Hit;

/// <summary>One shot on its way from the cue to the physics.</summary>
public class HitContext
{
    /// <summary>In the table's plane, one unit long.</summary>
    public QVector2 hitDirection;

    /// <summary>The struck point of the ball's face, scaled by what the cue can do.</summary>
    public QVector2 spin;
    public int physBallId;
    public quelnum force;
}
