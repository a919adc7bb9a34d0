namespace QuarnMobile.Ui.MenuSystem;

public sealed class HideMenuHandler<T>(T menu) : BaseMenuHandler<T>(menu) where T : BaseMenu;
