using System.Numerics;
using Orvex;

namespace QuarnMobile.Ui.PooledScroll;

/// <summary>Free widgets stay on, above the screen: for those that would take long to switch on again.</summary>
public sealed class OutOfBoundsWidgetPoolFactory : IWidgetPoolFactory
{
    private const float ReleasedPositionMarginInScreenHeights = .5f;

    public ObjectPool<T> Create<T>(Transform poolRoot, T prefab) where T : Component
    {
        var belowPivot = poolRoot.TransformVector(new Vector3(0, prefab.rect.pivot.Y * prefab.rect.size.Y, 0)).Y;
        var screenHeight = poolRoot.engine.screenSize.Y;
        var released = new Vector3(0, belowPivot + screenHeight * (1 + ReleasedPositionMarginInScreenHeights), 0);
        return new ObjectPool<T>(
            () => prefab.Instantiate(poolRoot),
            onRelease: widget => widget.transform.position = released,
            onDestroy: static widget => widget.sceneObject.Destroy());
    }
}
