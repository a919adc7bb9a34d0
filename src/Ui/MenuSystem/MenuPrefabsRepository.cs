using Orvex;

namespace QuarnMobile.Ui.MenuSystem;

/// <summary>One template for each class of menu; the first that is loaded stays. Those of a folder are built when they are first needed.</summary>
public sealed class MenuPrefabsRepository : IMenuPrefabsRepository
{
    private readonly OrderedDictionary<Type, Func<BaseMenu>> _prefabs = [];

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
