using Orvex;

namespace QuarnMobile.Ui.PooledScroll;

/// <summary>Knows what becomes of widgets that are not in use.</summary>
public interface IWidgetPoolFactory
{
    ObjectPool<T> Create<T>(Transform poolRoot, T prefab) where T : Component;
}
