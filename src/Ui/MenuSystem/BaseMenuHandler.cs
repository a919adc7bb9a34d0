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
