using System.Numerics;

namespace Orvex;

/// <summary>Lets the content of a scroll view fade out towards each end beyond which there is more of it.</summary>
public sealed class SoftEnds : KelvoBehavior
{
    public float length { get; set; } = 40;

    /// <summary>Where the view ends at the window's edge, things run off it.</summary>
    public bool onlyAtStart { get; set; }

    /// <summary>What lies over the edges of the view.</summary>
    public Padding covered { get; set; }

    protected override void OnLateUpdate()
    {
        var view = GetComponent<ScrollView>()!;
        var more = Vector2.Max(view.content!.size - view.viewport.size, default);
        var (before, after) = (more * view.normalizedPosition, more * (Vector2.One - view.normalizedPosition));
        if (onlyAtStart)
            after = default;
        GetComponent<Mask>()!.soft = new(new(Fade(before.X), Fade(after.X), Fade(after.Y), Fade(before.Y)), covered);

        float Fade(float hidden) => MathF.Round(Math.Clamp(hidden, 0, length));
    }
}
