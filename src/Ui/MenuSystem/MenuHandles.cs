using Orvex;

namespace QuarnMobile.Ui.MenuSystem;

/// <summary>A right to do one thing to a menu, once.</summary>
public abstract class BaseMenuHandler<T>(T menu) where T : BaseMenu
{
    private bool _isConsumed;

    public T menu { get; } = menu;

    public void Consume()
    {
        if (_isConsumed)
            throw new Exception("Already consumed");
        _isConsumed = true;
    }

    protected void ResetInternal()
    {
        if (!_isConsumed)
            throw new Exception("Already reset");
        _isConsumed = false;
    }
}

public sealed class HideMenuHandler<T>(T menu) : BaseMenuHandler<T>(menu) where T : BaseMenu;

/// <summary>Can be used again after the menu was unstashed.</summary>
public sealed class HandleStashMenuHandler<T>(T menu) : BaseMenuHandler<T>(menu) where T : BaseMenu
{
    public void Reset() => ResetInternal();
}

public sealed class HandleUnStashMenuHandler<T>(T menu, HandleStashMenuHandler<T> handleStashMenuHandler) : BaseMenuHandler<T>(menu)
    where T : BaseMenu
{
    public HandleStashMenuHandler<T> handleStashMenuHandler { get; } = handleStashMenuHandler;
}

public sealed record StartShowAsyncOperationResult<T>(
    T menu, HandleStashMenuHandler<T> handleStashMenuHandler, HideMenuHandler<T> hideMenuHandler) where T : BaseMenu;

/// <summary>Lets a flow put the menu of the flow above it aside while it shows its own.</summary>
public interface IStashMenuPoxy
{
    void Stash();

    void UnStash();
}

/// <param name="onStashed">For a menu that comes back otherwise than it went.</param>
public sealed class StashMenuPoxy<T>(
    IMenuManager mainFlowMenuManager, HandleStashMenuHandler<T> handleStashMenuHandle, Action? onStashed = null) : IStashMenuPoxy
    where T : BaseMenu
{
    private HandleUnStashMenuHandler<T>? _handleUnStashMenuHandler;

    public void Stash()
    {
        if (_handleUnStashMenuHandler != null)
            throw new Exception("Stashed menu already set");
        Engine.current.renderer.FadeLastPicture();
        _handleUnStashMenuHandler = mainFlowMenuManager.HandleStashCurrentMenuImmediately(handleStashMenuHandle);
        onStashed?.Invoke();
    }

    public void UnStash()
    {
        if (_handleUnStashMenuHandler == null)
            throw new Exception("Stashed menu not set");
        Engine.current.renderer.FadeLastPicture();
        mainFlowMenuManager.HandleUnStashCurrentMenuImmediately(_handleUnStashMenuHandler);
        _handleUnStashMenuHandler = null;
    }
}
