/*
 * Lends out a single permit: Limit creates a handler, and only Reset with that same handler frees
 * the limiter again. The static container below holds the limiter that listeners use; Put must
 * come before presses can be accepted, and Pop before another Put on the same thread.
 */
namespace Common.Ui.Buttons;

/// <summary>Grants one press at a time, whatever number of fingers is on the screen.</summary>
public sealed class UiInputSingleTouchLimiter
{
    private PopHandler? _currentPopHandler;

    public bool isBusy => _currentPopHandler != null;

    public PopHandler Limit()
    {
        // Callers look at isBusy first, as a second permit is an error and not a wait.
        if (isBusy)
            throw new Exception("Already busy");
        return _currentPopHandler = new PopHandler();
    }

    public void Reset(PopHandler popHandler)
    {
        // The null check matters while the limiter is free: null would equal the empty field and
        // pass as a valid handler.
        if (popHandler == null || popHandler != _currentPopHandler)
            throw new Exception("Invalid reset") { Data = { ["isHandlerSet"] = isBusy } };
        _currentPopHandler = null;
    }

    public sealed class PopHandler;
}

public static class UiInputSingleTouchLimiterStaticContainer
{
    // one game to a thread: tests run several side by side
    [ThreadStatic]
    private static UiInputSingleTouchLimiter? _instance;

    public static UiInputSingleTouchLimiter? instance => _instance;

    public static void Put(UiInputSingleTouchLimiter limiter)
    {
        if (_instance != null)
            throw new Exception("UiInputSingleTouchLimiter already put");
        _instance = limiter;
    }

    public static void Pop()
    {
        if (_instance == null)
            throw new Exception("Does`t has UiInputSingleTouchLimiter to pop");
        _instance = null;
    }
}
