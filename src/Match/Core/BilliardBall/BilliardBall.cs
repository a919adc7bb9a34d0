using Common.DataTypes;
using Orvex;

namespace Common.Core.BilliardBall;

/// <summary>Joins a ball's body in the physics with its view in the scene.</summary>
public class BilliardBall
{
    /// <summary>Where the player may drag it by hand.</summary>
    public BallDrags drag;
    public bool forbiddenForFirstHit;
    public float radius;
    public bool pocketed;
    public Transform viewTransform = null!;
    public string viewId = null!;
    public int physBallId;
    public PlayerBallsTargets targetType;
    public IFrozenBallOverlay frozenBallOverlay = null!;
}
