namespace QuarnMobile.Ui.MenuSystem;

public sealed class StashMenuPoxy<T>(IMenuManager mainFlowMenuManager, HandleStashMenuHandler<T> handleStashMenuHandle) : IStashMenuPoxy
    where T : BaseMenu
{
    private readonly IMenuManager _mainFlowMenuManager = mainFlowMenuManager;
    private readonly HandleStashMenuHandler<T> _handleStashMenuHandle = handleStashMenuHandle;
    private HandleUnStashMenuHandler<T>? _handleUnStashMenuHandler;

    public void Stash()
    {
        if (_handleUnStashMenuHandler != null)
            throw new Exception("Stashed menu already set");
        _handleUnStashMenuHandler = _mainFlowMenuManager.HandleStashCurrentMenuImmediately(_handleStashMenuHandle);
    }

    public void UnStash()
    {
        if (_handleUnStashMenuHandler == null)
            throw new Exception("Stashed menu not set");
        _mainFlowMenuManager.HandleUnStashCurrentMenuImmediately(_handleUnStashMenuHandler);
        _handleUnStashMenuHandler = null;
    }
}
