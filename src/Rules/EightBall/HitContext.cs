using Billiard.Physics;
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

    /// <summary>The shot that a player's inputs mean with this cue. Both ends get the same bits from it.</summary>
    /// <param name="angle">In degrees: at 0 the cue points left, at 90 up.</param>
    /// <param name="forceNorm">The part of the cue's force that the pull gives.</param>
    /// <param name="spinPosition">The struck point of the ball's face, up to 1 from its middle.</param>
    public static HitContext Create(int physBallId, quelnum angle, quelnum forceNorm, QVector2 spinPosition, quelnum maxForce, quelnum maxSpin) => new()
    {
        physBallId = physBallId,
        hitDirection = Utilities.GetAngleDegDirection(angle),
        force = maxForce * forceNorm,
        spin = spinPosition * maxSpin,
    };
}
