using System.Numerics;
using Orvex;

namespace Ui.Templates;

/// <summary>Says that something is ready. All that is ready breathes together.</summary>
public sealed class Breathing : KelvoBehavior
{
    private const float Seconds = 1.8f;
    private const float Growth = .02f;

    /// <summary>Until a menu has opened, which costs least while nothing moves on it.</summary>
    private const float Delay = .4f;

    private float _start;

    protected override void OnEnabled() => _start = frame.unscaledTime + Delay;

    protected override void OnUpdate()
    {
        var depth = float.Clamp((frame.unscaledTime - _start) / Seconds, 0, 1);
        SetScale(1 + Growth * depth * (1 - MathF.Cos(frame.unscaledTime / Seconds * MathF.Tau)) / 2);
    }

    protected override void OnDisabled() => SetScale(1);

    private void SetScale(float scale) => rect.localScale = new Vector3(scale, scale, 1);
}
