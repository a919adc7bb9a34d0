namespace QuarnMobile.Ui.MenuSystem;

public interface IMenusPool
{
    /// <summary>A hidden menu, ready to show.</summary>
    T Get<T>() where T : BaseMenu;

    void Return(BaseMenu menu);
}
