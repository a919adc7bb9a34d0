namespace QuarnMobile.Ui.MenuSystem;

public interface IMenuPrefabsRepository
{
    T GetPrefab<T>() where T : BaseMenu;
}
