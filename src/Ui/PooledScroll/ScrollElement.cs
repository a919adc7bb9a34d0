using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Orvex;
using QuarnMobile.Ui.RectTransformUtilities;

namespace Quarn;

/// <summary>An item of a list whose heavy part is on only near the viewport.</summary>
public sealed class ScrollElement : KelvoBehavior
{
    private const int PaddingRandom = 10;
    private const int PaddingSteps = 5;

    [ThreadStatic]
    [SuppressMessage("Style", "IDE1006")]
    private static int Counter;

    private SceneObject _target = null!;
    private Padding _padding;
    private ScrollElementsActivator? _activator;
    private int _number;

    /// <param name="target">Not the item itself, which has to stay on.</param>
    /// <param name="padding">How far around the item the target already comes on.</param>
    public void SetUp(SceneObject target, Padding padding = default) => (_target, _padding) = (target, padding);

    public void SetActive(bool active) => _target.SetActive(active);

    /// <summary>A little larger from item to item, so that they don't all come on in one frame.</summary>
    public Rect GetWorldRect() => GetWorldRectWithPadding(
        rect, _padding, _number % PaddingSteps * PaddingRandom + _number / PaddingSteps % PaddingSteps * PaddingRandom / PaddingSteps);

    public static Rect GetWorldRectWithPadding(RectTransform rectTransform, Padding padding, float shrink)
    {
        var place = rectTransform.GetWorldRect();
        return Rect.MinMax(
            place.min - new Vector2(padding.left + shrink, padding.bottom + shrink),
            place.max + new Vector2(padding.right + shrink, padding.top + shrink));
    }

    protected override void OnEnabled()
    {
        _number = ++Counter;
        _activator = GetComponentInParent<ScrollElementsActivator>();
        _activator?.AddElement(this);
    }

    protected override void OnDisabled() => _activator?.RemoveElement(this);
}
