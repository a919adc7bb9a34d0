using System.Numerics;
using Art.Table;
using Art.Table.Hud;
using Orvex;
using SkiaSharp;

namespace Common.Core.Hud;

/// <summary>The pull slider as it is seen. Its grip asks to be pulled when nothing happens for a while.</summary>
public sealed class PullSliderPicture : Graphic
{
    /// <summary>How much of the pull is left over the time of a stroke.</summary>
    public static readonly Curve hitMovementCurve = new((0, 1), (.4f, .9f), (1, 0));

    private PullSlider _slider = new(CueLook.club);
    private float _pull;
    private float _gripShift;

    public float pull
    {
        get => _pull;
        set => Set(ref _pull, value);
    }

    /// <summary>How far the unused grip has moved down.</summary>
    public float gripShift
    {
        get => _gripShift;
        set => Set(ref _gripShift, value);
    }

    public void SetCue(CueLook look)
    {
        _slider.Dispose();
        _slider = new PullSlider(look);
        SetDirty();
    }

    protected override void Draw(SKCanvas canvas, Vector2 size) => _slider.Draw(canvas, _pull, _gripShift);

    protected override void OnDestroyed() => _slider.Dispose();
}
