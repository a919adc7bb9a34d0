using System.Numerics;

namespace Orvex;

/// <summary>
/// The back key clicks this button, if a pointer could: what is covered, hidden or still on its way isn't clicked. Buttons that
/// close something come before those that leave the screen, and of each kind the topmost counts.
/// </summary>
public sealed class BackKeyButton : Component
{
    public bool leavesScreen { get; set; }

    /// <summary>For what any press closes, wherever it lands.</summary>
    public bool isClosedByAnyPress { get; set; }

    /// <summary>Where the back key clicks now; none when it has nothing to do.</summary>
    internal static Vector2? FindPlace(IReadOnlyList<Canvas> canvases) => canvases
        .SelectMany(canvas => canvas.GetComponentsInChildren<BackKeyButton>()).Reverse()
        .OrderBy(button => button.leavesScreen).Select(button => button.FindFreePlace()).FirstOrDefault(place => place != null);

    /// <summary>The middle of a backdrop lies behind its panel, so the corner is tried too.</summary>
    private Vector2? FindFreePlace()
    {
        if (isClosedByAnyPress)
            return Pointer.faraway;
        var area = rect.worldRect;
        foreach (var place in (Vector2[])[area.center, Vector2.Max(area.min, Vector2.Zero) + Vector2.One])
        {
            if (enabled && engine.pointer.FindButton(place) == sceneObject)
                return place;
        }
        return null;
    }
}
