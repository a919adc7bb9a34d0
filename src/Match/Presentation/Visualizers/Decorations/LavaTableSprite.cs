using System.Numerics;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Decorations;

/// <summary>Glowing lava that flows wherever its mask lets it through; one unit long and wide before its object's scale.</summary>
public sealed class LavaTableSprite : SceneGraphic
{
    private const int TileSize = 256;

    private static readonly SKRect _area = new(-0.5f, -0.5f, 0.5f, 0.5f);

    private static readonly Lazy<SKImage> _tile = new(PaintTile);

    private readonly SKPaint _paint = new();
    private readonly SKPaint _maskPaint = new() { BlendMode = SKBlendMode.DstIn };

    /// <summary>Lava shows where it is opaque.</summary>
    public Sprite? lavaMask { get; set; }

    /// <summary>Tiles of lava across the sprite.</summary>
    public float lavaSize { get; set; } = 3;

    /// <summary>In tiles a second.</summary>
    public Vector2 lavaSpeed { get; set; } = new(0.02f, 0.01f);

    protected override void OnCreated()
    {
        color = Color.Hex(0xFF7A2A);
        GetOrAdd<LavaFlow>();
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Scale(1, -1);
        canvas.SaveLayer(_area, null);
        // two layers that drift against each other never show the tile's edge
        foreach (var (direction, size) in new[] { (1f, lavaSize), (-0.6f, lavaSize * 0.7f) })
        {
            var drift = lavaSpeed * (direction * frame.time);
            var scale = 1 / (size * TileSize);
            var matrix = new SKMatrix(scale, 0, drift.X / size, 0, scale, drift.Y / size, 0, 0, 1);
            using var shader = _tile.Value.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear), matrix);
            using var tint = SKColorFilter.CreateBlendMode((SKColor)color, SKBlendMode.Modulate);
            _paint.Shader = shader;
            _paint.ColorFilter = tint;
            _paint.BlendMode = direction > 0 ? SKBlendMode.SrcOver : SKBlendMode.Screen;
            canvas.DrawRect(_area, _paint);
        }
        lavaMask?.Draw(canvas, _area, _maskPaint);
        canvas.Restore();
    }

    protected override void OnDestroyed()
    {
        _paint.Dispose();
        _maskPaint.Dispose();
    }

    private static SKImage PaintTile()
    {
        using var surface = SKSurface.Create(new SKImageInfo(TileSize, TileSize));
        using var noise = SKShader.CreatePerlinNoiseTurbulence(0.02f, 0.02f, 3, 1, new SKSizeI(TileSize, TileSize));
        // one channel of the noise stands for all; where it is near 0 the veins glow
        using var grey = SKColorFilter.CreateColorMatrix(
        [
            -3.6f, 0, 0, 0, 1,
            -3.6f, 0, 0, 0, 1,
            -3.6f, 0, 0, 0, 1,
            0, 0, 0, 0, 1,
        ]);
        using var paint = new SKPaint { Shader = noise, ColorFilter = grey };
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }

    /// <summary>Asks for a new picture in every frame.</summary>
    private sealed class LavaFlow : KelvoBehavior
    {
        protected override void OnUpdate() => GetComponent<LavaTableSprite>()?.SetDirty();
    }
}
