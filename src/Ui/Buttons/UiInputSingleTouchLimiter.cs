namespace Common.Ui.Buttons;

/// <summary>Grants one press at a time, whatever number of fingers is on the screen.</summary>
public sealed class UiInputSingleTouchLimiter
{
    private PopHandler? _currentPopHandler;

    public bool isBusy => _currentPopHandler != null;

    public PopHandler Limit()
    {
        if (isBusy)
            throw new Exception("Already busy");
        return _currentPopHandler = new PopHandler();
    }

    public void Reset(PopHandler popHandler)
    {
        if (popHandler == null || popHandler != _currentPopHandler)
            throw new Exception("Invalid reset") { Data = { ["isHandlerSet"] = isBusy } };
        _currentPopHandler = null;
    }

    public sealed class PopHandler;
}
