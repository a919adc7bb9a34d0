using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Ui.MenuSystem;

/// <summary>What a menu manager can ask of a menu. What doesn't fit the menu's state is refused with an exception.</summary>
public interface IMenuController
{
    /// <summary>The menu was stashed by a flow, so the manager neither stashes nor unstashes it.</summary>
    bool isHandleStashActivated { get; }

    IAsyncOperation StartShow(int sortOrder);

    void ShowImmediately(int sortOrder);

    IAsyncOperation StartHide();

    void HideImmediately();

    void StashImmediately();

    void UnStashImmediately();

    void HandleStashImmediately();

    void HandleUnStashImmediately();

    void SetSortOrder(int sortOrder);
}
