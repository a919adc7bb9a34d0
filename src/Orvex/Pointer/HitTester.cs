using System.Numerics;

namespace Orvex;

/// <summary>Finds the topmost raycast target: by canvas order, then by order in the tree, last on top.</summary>
internal static class HitTester
{
    public static SceneObject? Find(List<Canvas> canvases, Vector2 point)
    {
        for (var i = canvases.Count - 1; i >= 0; i--)
            if (IsReachable(canvases[i], point) && Find(canvases[i].sceneObject, point, true) is { } found)
                return found;
        return null;
    }

    private static SceneObject? Find(SceneObject at, Vector2 point, bool isCanvasRoot)
    {
        // a canvas below another canvas is a layer of its own, which is out of reach while it is off
        if (!at.activeInHierarchy || !isCanvasRoot && at.canvas != null || !LetsThrough(at, point))
            return null;
        for (var i = at.transform.childCount - 1; i >= 0; i--)
            if (Find(at.transform.GetChild(i).sceneObject, point, false) is { } found)
                return found;
        return IsHit(at, point) ? at : null;
    }

    private static bool IsReachable(Canvas canvas, Vector2 point)
    {
        for (var at = canvas.sceneObject.parent; at != null; at = at.parent)
            if (!LetsThrough(at, point))
                return false;
        return true;
    }

    private static bool LetsThrough(SceneObject at, Vector2 point)
    {
        foreach (var component in at.components)
        {
            if (!component.enabled)
                continue;
            if (component is CanvasGroup { blocksRaycasts: false })
                return false;
            if (component is IPointerFilter filter && !filter.Accepts(point))
                return false;
        }
        return true;
    }

    private static bool IsHit(SceneObject at, Vector2 point)
    {
        foreach (var component in at.components)
            if (component is Graphic { raycastTarget: true, enabled: true })
                return at.rect.ContainsScreenPoint(point);
        return false;
    }
}
