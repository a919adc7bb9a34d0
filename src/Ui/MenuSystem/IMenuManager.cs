using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Ui.MenuSystem;

/// <summary>
/// Shows menus on top of each other. A menu that is covered is switched off once the new one stands, and on again before the new one leaves.
/// </summary>
public interface IMenuManager
{
    /// <summary>Some menu is still on its way in or out.</summary>
    bool inTransition { get; }

    void SetMenuGroup(MenuGroup.Model menuGroupModel);

    IAsyncOperation<StartShowAsyncOperationResult<T>> StartShowMenu<T>() where T : BaseMenu, IMenu;

    StartShowAsyncOperationResult<T> ShowMenuImmediately<T>() where T : BaseMenu, IMenu;

    IAsyncOperation<StartShowAsyncOperationResult<T>> StartShowMenu<T, TContext>(TContext context) where T : BaseMenu, IMenu<TContext>;

    StartShowAsyncOperationResult<T> ShowMenuImmediately<T, TContext>(TContext context) where T : BaseMenu, IMenu<TContext>;

    IAsyncOperation StartHideCurrentMenu<T>(HideMenuHandler<T> hideMenuHandler) where T : BaseMenu;

    void HideCurrentMenuImmediately<T>(HideMenuHandler<T> hideMenuHandler) where T : BaseMenu;

    /// <summary>Keeps the current menu off, whatever is shown and hidden over it, until it is unstashed by hand.</summary>
    HandleUnStashMenuHandler<T> HandleStashCurrentMenuImmediately<T>(HandleStashMenuHandler<T> handleStashMenuHandler) where T : BaseMenu;

    void HandleUnStashCurrentMenuImmediately<T>(HandleUnStashMenuHandler<T> handleUnStashMenuHandler) where T : BaseMenu;
}
