/*
 * Plays the table and its pockets, gutter, shadows and walls in one object, so whatever part the
 * tested code asks for, its calls end up in lists and properties a test can read. The six pockets,
 * with ids 0 to 5, remember the last state and color they were given.
 */
using System.Numerics;
using Orvex;

namespace Common.Core.Visualizers.Table;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>A table without pictures, which remembers where its balls are.</summary>
internal sealed class TestTable : ITable, IPockets, IGutter, IShadows, IWalls
{
    public readonly List<BilliardBall> gutterBalls = [];
    public readonly List<BilliardBall> shadowBalls = [];
    public readonly TestPocket[] pocketBindings = [.. Enumerable.Range(0, 6).Select(id => new TestPocket(id))];

    public IPockets pockets => this;
    public IGutter gutter => this;
    public IShadows shadows => this;
    public IWalls walls => this;
    public Vector2 size => new(3, 1.7f);
    public Vector3 position => Vector3.Zero;

    /// <summary>
    /// The angle curve is a straight line from 0 to 1 and both angle ranges span 90, which keeps
    /// expected falling angles easy to work out by hand.
    /// </summary>
    public PocketsConfig pocketsConfig { get; } = new()
    {
        minFallingVelocityMagnitude = 0.5f,
        fallingToCenterMovementCurve = Curve.Linear(0, 1, 1, 0),
        rotationFallingAngleByEntryAngleCurve = Curve.Linear(0, 0, 1, 1),
        minEntryAngle = 0,
        maxEntryAngle = 90,
        minFallingAngle = 90,
        maxFallingAngle = 180,
    };

    /// <summary>
    /// Explicit, because the public name pockets already returns the IPockets of the table.
    /// </summary>
    IReadOnlyList<IPocketBinding> IPockets.pockets => pocketBindings;

    public int GetPocketsCount() => pocketBindings.Length;

    public Vector3 GetUnderTablePosition(int pocketId) => new(1.3f, -0.1f, 0);

    /// <summary>
    /// The id becomes x, so a position tells which pocket was asked for.
    /// </summary>
    public Vector3 GetPotPocketEffectPosition(int pocketId) => new(pocketId, 0, 0);

    /// <summary>
    /// Explicit here and for the shadows: one public AddBall would serve both interfaces and mix
    /// the two lists.
    /// </summary>
    void IGutter.AddBall(BilliardBall ball) => gutterBalls.Add(ball);

    /// <summary>
    /// False when the ball isn't in the gutter; a ball added twice has to be removed twice.
    /// </summary>
    public bool TryRemoveBall(BilliardBall ball) => gutterBalls.Remove(ball);

    public void RemoveAll() => gutterBalls.Clear();

    void IShadows.AddBall(BilliardBall ball) => shadowBalls.Add(ball);

    void IShadows.RemoveBall(BilliardBall ball) => shadowBalls.Remove(ball);
}

internal sealed class TestPocket(int id) : IPocketBinding, IPocketHighlighter
{
    public int id { get; } = id;
    public IPocketHighlighter pocketHighlighter => this;
    public PocketHighlightState state { get; private set; }
    public Color color { get; private set; }

    public void SetState(PocketHighlightState state) => this.state = state;

    public void SetCalledColor(Color color) => this.color = color;
}
