using System.Numerics;
using Art.Table.Hud;
using Orvex;
using SkiaSharp;

namespace Common.Core.Hud;

/// <summary>The aiming wheel as it is seen.</summary>
public sealed class AimWheelPicture : Graphic
{
    private readonly AimWheel _wheel = new();
    private float _angle;

    /// <summary>Follows a finger, which moves up by so many units.</summary>
    public void Roll(float way)
    {
        _angle = MathF.IEEERemainder(_angle - way / AimWheel.Radius, MathF.Tau);
        SetDirty();
    }

    protected override void Draw(SKCanvas canvas, Vector2 size) => _wheel.Draw(canvas, _angle);

    protected override void OnDestroyed() => _wheel.Dispose();
}
