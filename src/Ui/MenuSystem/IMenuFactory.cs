namespace QuarnMobile.Ui.MenuSystem;

public interface IMenuFactory
{
    T Create<T>() where T : BaseMenu;
}
