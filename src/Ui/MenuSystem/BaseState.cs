using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Ui.MenuSystem;

/// <summary>Refuses everything that a state does not allow by overriding it.</summary>
public abstract class BaseState
{
    public virtual IAsyncOperation StartShowMenu(int sortOrder) => throw CreateException();

    public virtual void ShowMenuImmediately(int sortOrder) => throw CreateException();

    public virtual void StashMenuImmediately() => throw CreateException();

    public virtual void UnStashMenuImmediately() => throw CreateException();

    public virtual IAsyncOperation StartHideMenu() => throw CreateException();

    public virtual void HideMenuImmediately() => throw CreateException();

    public virtual void SetSortOrder(int sortOrder) => throw CreateException();

    public virtual void OnEnter() { }

    public virtual void OnExit() { }

    protected static Exception CreateException() => new("MenuSystem: invalid menu state");
}
