namespace QuarnMobile.Ui.MenuSystem;

public sealed class HandleUnStashMenuHandler<T>(T menu, HandleStashMenuHandler<T> handleStashMenuHandler) : BaseMenuHandler<T>(menu)
    where T : BaseMenu
{
    private readonly HandleStashMenuHandler<T> _handleStashMenuHandler = handleStashMenuHandler;

    public HandleStashMenuHandler<T> handleStashMenuHandler => _handleStashMenuHandler;
}
