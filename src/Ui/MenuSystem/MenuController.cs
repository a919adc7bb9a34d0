using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Ui.MenuSystem;

public sealed class MenuController(MenuStateMachine menuStateMachine) : IMenuController
{
    private bool _isHandleStashActivated;

    public bool isHandleStashActivated => _isHandleStashActivated;

    private BaseState state => menuStateMachine.currentState;

    public IAsyncOperation StartShow(int sortOrder) => state.StartShowMenu(sortOrder);

    public void ShowImmediately(int sortOrder) => state.ShowMenuImmediately(sortOrder);

    public IAsyncOperation StartHide()
    {
        var operation = state.StartHideMenu();
        ForgetHandleStash();
        return operation;
    }

    public void HideImmediately()
    {
        state.HideMenuImmediately();
        ForgetHandleStash();
    }

    public void StashImmediately() => state.StashMenuImmediately();

    public void UnStashImmediately() => state.UnStashMenuImmediately();

    public void HandleStashImmediately()
    {
        if (_isHandleStashActivated)
            throw new Exception("handle stash already activated");
        _isHandleStashActivated = true;
        StashImmediately();
    }

    public void HandleUnStashImmediately()
    {
        if (!_isHandleStashActivated)
            throw new Exception("handle stash is not active");
        _isHandleStashActivated = false;
        UnStashImmediately();
    }

    public void SetSortOrder(int sortOrder) => state.SetSortOrder(sortOrder);

    /// <summary>The instance goes back to the pool, where its next user must not find it stashed.</summary>
    private void ForgetHandleStash() => _isHandleStashActivated = false;
}
