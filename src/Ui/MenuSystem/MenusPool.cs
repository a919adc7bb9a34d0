/*
 * Hands out menus by class and keeps returned ones for reuse. A Get that finds no idle menu goes
 * through MenuFactory, which copies a template from MenuPrefabsRepository below its root; the pool
 * then injects dependencies and constructs the copy. Templates must therefore be loaded, and the
 * factory constructed and built, before a menu is first needed.
 */
using Orvex;
using QuarnMobile.Ui.MenuSystem.DependenciesInjector;
using static Orvex.Nodes;

namespace QuarnMobile.Ui.MenuSystem;

public interface IMenusPool
{
    /// <summary>A hidden menu, ready to show.</summary>
    T Get<T>() where T : BaseMenu;

    void Return(BaseMenu menu);
}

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
        // The menu returned earliest goes out first. It gets no second inject or Construct, so
        // what those set up has to last through reuse.
        var menu = (T)idle[0];
        idle.RemoveAt(0);
        return menu;
    }

    /// <summary>
    /// Filed under the menu's runtime type; the indexer throws when no Get has yet made a list for
    /// exactly that type.
    /// </summary>
    public void Return(BaseMenu menu) => _menuMap[menu.GetType()].Add(menu);

    private T Create<T>() where T : BaseMenu
    {
        var menu = menuFactory.Create<T>();
        dependenciesInjectorController.ExecuteInject(menu);
        menu.Construct();
        return menu;
    }
}

public interface IMenuPrefabsRepository
{
    T GetPrefab<T>() where T : BaseMenu;
}

/// <summary>One template for each class of menu; the first that is loaded stays. Those of a folder are built when they are first needed.</summary>
public sealed class MenuPrefabsRepository : IMenuPrefabsRepository
{
    private readonly OrderedDictionary<Type, Func<BaseMenu>> _prefabs = [];

    /// <summary>
    /// Takes the earliest added entry whose class is T or derives from it, so asking for a base
    /// class gives the first loaded of its subclasses. With no match FirstOrDefault yields a pair
    /// with a null Value, which ends in the throw.
    /// </summary>
    public T GetPrefab<T>() where T : BaseMenu
        => (T?)_prefabs.FirstOrDefault(prefab => prefab.Key.IsAssignableTo(typeof(T))).Value?.Invoke()
            ?? throw new Exception("Ui: menu prefab does`t exist") { Data = { ["PrefabType"] = typeof(T) } };

    public void LoadPrefab(string path)
    {
        var prefab = Engine.current.resources.Load<BaseMenu>(path)
            ?? throw new Exception("No BaseMenu object found") { Data = { ["Path"] = path } };
        TryAddPrefabs([prefab]);
    }

    public void LoadAllPrefabs(string path)
    {
        foreach (var (type, load) in Engine.current.resources.List<BaseMenu>(path))
            _prefabs.TryAdd(type, load);
    }

    public void TryAddPrefabs(BaseMenu[] prefabs)
    {
        foreach (var prefab in prefabs)
            _prefabs.TryAdd(prefab.GetType(), () => prefab);
    }
}

public interface IMenuFactory
{
    T Create<T>() where T : BaseMenu;
}

/// <summary>Copies the templates of menus below one canvas.</summary>
public sealed class MenuFactory : KelvoBehavior, IMenuFactory
{
    private Canvas _rootCanvas;
    private RectTransform _root;
    private IMenuPrefabsRepository _menuPrefabsRepository;

    public Canvas rootCanvas => _rootCanvas;

    public void Construct(IMenuPrefabsRepository menuPrefabsRepository) => _menuPrefabsRepository = menuPrefabsRepository;

    public T Create<T>() where T : BaseMenu => _menuPrefabsRepository.GetPrefab<T>().Instantiate(_root);

    /// <summary>
    /// Fills _root and _rootCanvas; until it has run, Create has no parent to hand on.
    /// </summary>
    protected override Node Build() => Box(Box().Fill().Name("Menus").As(out _root)).As(out _rootCanvas);
}
