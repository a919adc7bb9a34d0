using QuarnMobile.Ui.MenuSystem.DependenciesInjector;

namespace QuarnMobile.Ui.MenuSystem;

/// <summary>Menus are built once and then used again and again.</summary>
public sealed class MenusPool(IMenuFactory menuFactory, IController dependenciesInjectorController) : IMenusPool
{
    private readonly Dictionary<Type, List<BaseMenu>> _menuMap = [];

    public T Get<T>() where T : BaseMenu
    {
        if (!_menuMap.TryGetValue(typeof(T), out var idle))
            _menuMap.Add(typeof(T), idle = []);
        if (idle.Count == 0)
            return Create<T>();
        var menu = (T)idle[0];
        idle.RemoveAt(0);
        return menu;
    }

    public void Return(BaseMenu menu) => _menuMap[menu.GetType()].Add(menu);

    private T Create<T>() where T : BaseMenu
    {
        var menu = menuFactory.Create<T>();
        dependenciesInjectorController.ExecuteInject(menu);
        menu.Construct();
        return menu;
    }
}
