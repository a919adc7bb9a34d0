/*
 * Makes pools that copy the prefab below the pool root, switch a widget on when it is taken and
 * destroy it when it is dropped.
 */
using Orvex;

namespace QuarnMobile.Ui.PooledScroll;

/// <summary>Free widgets are switched off.</summary>
public sealed class ActivationWidgetPoolFactory : IWidgetPoolFactory
{
    public ObjectPool<T> Create<T>(Transform poolRoot, T prefab) where T : Component => new(
        () => prefab.Instantiate(poolRoot),
        static widget => widget.sceneObject.SetActive(true),
        static widget => widget.sceneObject.SetActive(false),
        static widget => widget.sceneObject.Destroy());
}
