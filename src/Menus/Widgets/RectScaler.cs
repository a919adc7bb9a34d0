using System.Numerics;
using Orvex;
using QuarnMobile.MathHelpers;

namespace Client.Ui;

/// <summary>Scales something that was laid out for one size to the room that this object has.</summary>
public sealed class RectScaler : KelvoBehavior
{
    public ScreenMatchMode screenMatchMode { get; set; } = ScreenMatchMode.Expand;

    /// <summary>From 0, by the width alone, to 1, by the height alone.</summary>
    public float matchWidthOrHeight { get; set; }

    public Vector2 referenceResolution { get; set; } = new(1920, 1080);
    public RectTransform target { get; set; }

    protected override void OnStarted() => OnUpdate();

    protected override void OnUpdate()
    {
        var ratio = rect.size / referenceResolution;
        var match = float.Clamp(matchWidthOrHeight, 0, 1);
        var scale = screenMatchMode switch
        {
            ScreenMatchMode.MatchWidthOrHeight => MathF.Pow(ratio.X, 1 - match) * MathF.Pow(ratio.Y, match),
            ScreenMatchMode.Expand => MathF.Min(ratio.X, ratio.Y),
            ScreenMatchMode.Shrink => MathF.Max(ratio.X, ratio.Y),
            _ => 1,
        };
        if (!Floats.Approximately(scale, target.localScale.X))
            target.localScale = new Vector3(scale);
    }

    public enum ScreenMatchMode
    {
        MatchWidthOrHeight,
        Expand,
        Shrink,
    }
}
