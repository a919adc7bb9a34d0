namespace QuarnMobile.Ui.MenuSystem;

public sealed class HandleUnStashMenuHandler<T>(T menu, HandleStashMenuHandler<T> handleStashMenuHandler) : BaseMenuHandler<T>(menu)
    where T : BaseMenu
{
    public HandleStashMenuHandler<T> handleStashMenuHandler { get; } = handleStashMenuHandler;
}
