/*
 * Draws two curved arrows on opposite sides of a centre, each an arc with a head at both ends.
 * Build and Prepare leave them inactive, and placing or turning them doesn't show them.
 */
using System.Numerics;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Visualizers.Cue;

/// <summary>Two arrows around the cue ball that say: turn the cue.</summary>
public sealed class CueRotationArrows : KelvoBehavior, ICueRotationArrows
{
    private const float Radius = 0.085f;
    private const float Sweep = 62;

    public void Prepare() => sceneObject.SetActive(false);

    public void SetPosition(Vector3 worldPosition) => transform.position = worldPosition;

    public void SetRotation(Quaternion rotation) => transform.rotation = rotation;

    protected override Node Build() => Box(Arrow(0), Arrow(180)).Active(false);

    private static Node Arrow(float turn) =>
        Box(
            Part(new Arc(Radius, -Sweep / 2, Sweep)),
            Part(new Polygon(Head(1), false)),
            Part(new Polygon(Head(-1), false)))
        .Style(node => node.sceneObject.transform.localEulerAngles = new Vector3(0, turn, 0));

    /// <summary>
    /// For side 1 the tip lies at 31 degrees, about (0.073, 0.044). Multiplying by side makes
    /// "back" point along the arc towards its middle at either end, so the same formula serves both
    /// heads.
    /// </summary>
    private static Vector2[] Head(int side)
    {
        const float Size = 0.016f;
        var (sin, cos) = MathF.SinCos(side * Sweep / 2 * MathF.PI / 180);
        var end = new Vector2(cos, sin) * Radius;
        var (outward, back) = (new Vector2(cos, sin) * Size, new Vector2(sin, -cos) * (side * Size));
        return [end + back + outward, end, end + back - outward];
    }

    private static Node Part(Shape shape) => new Node("Line").With<SceneShape>(line =>
    {
        line.shape = shape;
        line.style = new ShapeStyle(0.007f);
        line.color = Color.White.WithAlpha(0.85f);
        line.sortOrder = TableLayers.Effects;
    });
}
