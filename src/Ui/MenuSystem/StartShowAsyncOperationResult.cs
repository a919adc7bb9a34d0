/*
 * Carries a menu together with the handlers for stashing and hiding it.
 */
namespace QuarnMobile.Ui.MenuSystem;

public sealed record StartShowAsyncOperationResult<T>(
    T menu, HandleStashMenuHandler<T> handleStashMenuHandler, HideMenuHandler<T> hideMenuHandler) where T : BaseMenu;
