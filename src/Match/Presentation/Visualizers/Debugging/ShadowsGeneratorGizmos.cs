using System.Numerics;
using Common.Core.Visualizers.Shadows;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Debugging;

/// <summary>Shows where a table's lamps hang and how far they reach; those that are off are grey.</summary>
public sealed class ShadowsGeneratorGizmos : SceneGraphic
{
    private static readonly Color _on = new(1, 0.92156863f, 0.015686275f, 0.3f);
    private static readonly Color _off = new(0.5f, 0.5f, 0.5f, 0.3f);

    public LightSourcePackConfig? lightSourcePack { get; set; }

    protected override void Draw(SKCanvas canvas)
    {
        var gizmos = new BilliardGizmos(canvas);
        foreach (var light in lightSourcePack?.lightSources ?? [])
            gizmos.DrawDiscArea(new Vector2(light.center.X, light.center.Z), light.shadows.radius, light.enabled ? _on : _off);
    }
}
