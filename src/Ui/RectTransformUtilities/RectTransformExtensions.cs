using System.Numerics;
using Orvex;

namespace QuarnMobile.Ui.RectTransformUtilities;

public static class RectTransformExtensions
{
    /// <summary>From one corner to the other; the size is negative where the object is mirrored.</summary>
    public static Rect ToWorld(this RectTransform rectTransform, Rect localRect) => Transform(localRect, rectTransform.localToWorld);

    public static Rect ToLocal(this RectTransform rectTransform, Rect worldRect) => Transform(worldRect, rectTransform.worldToLocal);

    public static Rect GetWorldRect(this RectTransform rectTransform) => rectTransform.ToWorld(rectTransform.rect);

    /// <summary>The zero rect where the two only touch.</summary>
    public static Rect GetIntersection(this Rect r1, Rect r2)
        => r1.Overlaps(r2) ? Rect.MinMax(Vector2.Max(r1.min, r2.min), Vector2.Min(r1.max, r2.max)) : default;

    public static IRectTransformProvider ToRectTransformProvider(this RectTransform rectTransform)
        => new ConstantRectTransformProvider(rectTransform);

    private static Rect Transform(Rect rect, in Matrix4x4 matrix)
        => Rect.MinMax(Vector2.Transform(rect.min, matrix), Vector2.Transform(rect.max, matrix));
}
