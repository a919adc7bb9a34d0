using System.Numerics;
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

public interface IBallView : IFrozenBallOverlay
{
    Transform transform { get; }
}

public interface IFrozenBallOverlay
{
    /// <summary>Without a sprite the ball thaws, with a burst unless it happens immediately.</summary>
    void SetFrozenOverlay(Sprite? sprite, bool immediately);
    void SetSelectableHighlight(bool isHighlighted);
}

public interface IBallViewFactory
{
    IBallView Create(BallViewContext context);
}

/// <summary>Not frozen unless a sprite says so.</summary>
public sealed record BallViewContext(SceneObject viewPrefab, string ballViewId, Vector3 initialPosition,
    Quaternion rotation, float radius, int texture, Sprite? frozenOverlaySprite = null);
