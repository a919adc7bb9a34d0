using System.Numerics;
using Orvex;

namespace QuarnMobile.Ui.PooledScroll;

/// <summary>Free widgets stay on, above the screen: for those that would take long to switch on again.</summary>
public sealed class OutOfBoundsWidgetPoolFactory : IWidgetPoolFactory
{
    private const float ReleasedPositionMarginInScreenHeights = .5f;

    public ObjectPool<T> Create<T>(Transform poolRoot, T prefab) where T : Component => new(
        () => prefab.Instantiate(poolRoot),
        onRelease: widget => widget.transform.position = GetReleasedPosition(poolRoot, prefab.rect),
        onDestroy: static widget => widget.sceneObject.Destroy());

    // asked each time, as the window may have grown
    private static Vector3 GetReleasedPosition(Transform poolRoot, RectTransform prefab)
    {
        var belowPivot = poolRoot.TransformVector(new Vector3(0, prefab.pivot.Y * prefab.size.Y, 0)).Y;
        return new Vector3(0, belowPivot + poolRoot.engine.screenSize.Y * (1 + ReleasedPositionMarginInScreenHeights), 0);
    }
}
