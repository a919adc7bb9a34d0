using System.Numerics;
using Orvex;

namespace Common.Core.Visualizers.Table;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>How balls fall into pockets. Angles are in degrees.</summary>
public class PocketsConfig
{
    public float minFallingVelocityMagnitude;

    /// <summary>From the part of the way into the pocket to how much of the distance from its centre is left.</summary>
    public Curve fallingToCenterMovementCurve = null!;
    public Curve rotationFallingAngleByEntryAngleCurve = null!;
    public float minEntryAngle;
    public float maxEntryAngle;
    public float minFallingAngle;
    public float maxFallingAngle;
}

/// <summary>Where pocketed balls lie.</summary>
public interface IGutter
{
    /// <summary>Doesn't look whether the ball is there already.</summary>
    void AddBall(BilliardBall ball);

    /// <summary>False when the ball isn't there.</summary>
    bool TryRemoveBall(BilliardBall ball);
    void RemoveAll();
}

public interface IPocketBinding
{
    int id { get; }
    IPocketHighlighter pocketHighlighter { get; }
}

public interface IPocketHighlighter
{
    /// <summary>A repeated state changes nothing.</summary>
    void SetState(PocketHighlightState state);
    void SetCalledColor(Color color);
}

public enum PocketHighlightState
{
    Disabled = 0,
    Calling = 1,
    Called = 2,
}

/// <summary>The table's pockets on the screen. An unknown pocket is an error.</summary>
public interface IPockets
{
    PocketsConfig pocketsConfig { get; }

    /// <summary>In the order of the pockets' ids.</summary>
    IReadOnlyList<IPocketBinding> pockets { get; }

    int GetPocketsCount();

    /// <summary>Where a ball that fell into this pocket ends.</summary>
    Vector3 GetUnderTablePosition(int pocketId);
    Vector3 GetPotPocketEffectPosition(int pocketId);
}

public interface IShadows
{
    void AddBall(BilliardBall ball);
    void RemoveBall(BilliardBall ball);
}

/// <summary>What the match needs of the table on the screen.</summary>
public interface ITable
{
    IPockets pockets { get; }
    IGutter gutter { get; }
    IShadows shadows { get; }
    IWalls walls { get; }
}

/// <summary>The picture of the table's frame.</summary>
public interface IWalls
{
    /// <summary>Along the scene's x and z.</summary>
    Vector2 size { get; }
    Vector3 position { get; }
}
