using Orvex;

namespace QuarnMobile.Ui.MenuSystem;

/// <summary>One template for each class of menu; the first that is loaded stays.</summary>
public sealed class MenuPrefabsRepository : IMenuPrefabsRepository
{
    private readonly List<BaseMenu> _prefabs = [];

    public T GetPrefab<T>() where T : BaseMenu
        => _prefabs.OfType<T>().FirstOrDefault()
            ?? throw new Exception("Ui: menu prefab does`t exist") { Data = { ["PrefabType"] = typeof(T) } };

    public void LoadPrefab(string path)
    {
        var prefab = Engine.current.resources.Load<BaseMenu>(path)
            ?? throw new Exception("No BaseMenu object found") { Data = { ["Path"] = path } };
        TryAddPrefabs([prefab]);
    }

    public void LoadAllPrefabs(string path) => TryAddPrefabs(Engine.current.resources.LoadAll<BaseMenu>(path));

    public void TryAddPrefabs(BaseMenu[] prefabs)
    {
        foreach (var prefab in prefabs)
            if (!_prefabs.Exists(known => known.GetType() == prefab.GetType()))
                _prefabs.Add(prefab);
    }
}
