/*
 * Lets a caller stash and unstash the current menu without knowing its class, by keeping the
 * handler that the one call yields and the other needs.
 */
namespace QuarnMobile.Ui.MenuSystem;

public sealed class StashMenuPoxy<T>(IMenuManager mainFlowMenuManager, HandleStashMenuHandler<T> handleStashMenuHandle) : IStashMenuPoxy
    where T : BaseMenu
{
    private HandleUnStashMenuHandler<T>? _handleUnStashMenuHandler;

    public void Stash()
    {
        if (_handleUnStashMenuHandler != null)
            throw new Exception("Stashed menu already set");
        _handleUnStashMenuHandler = mainFlowMenuManager.HandleStashCurrentMenuImmediately(handleStashMenuHandle);
    }

    public void UnStash()
    {
        if (_handleUnStashMenuHandler == null)
            throw new Exception("Stashed menu not set");
        mainFlowMenuManager.HandleUnStashCurrentMenuImmediately(_handleUnStashMenuHandler);
        // Cleared only after the manager has succeeded, which also makes the next Stash possible.
        _handleUnStashMenuHandler = null;
    }
}
