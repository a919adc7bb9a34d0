using System.Numerics;
using Orvex;

namespace Ui.Templates;

/// <summary>Says that something is ready. All that is ready breathes together.</summary>
public sealed class Breathing : KelvoBehavior
{
    private const float Seconds = 1.8f;
    private const float Growth = .02f;

    protected override void OnUpdate() => SetScale(1 + Growth * (1 - MathF.Cos(frame.unscaledTime / Seconds * MathF.Tau)) / 2);

    protected override void OnDisabled() => SetScale(1);

    private void SetScale(float scale) => rect.localScale = new Vector3(scale, scale, 1);
}
