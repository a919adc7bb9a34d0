/*
 * Holds the current limiter of each thread, which listeners read through instance. Put and Pop
 * must alternate on the same thread.
 */
namespace Common.Ui.Buttons;

public static class UiInputSingleTouchLimiterStaticContainer
{
    // one game to a thread: tests run several side by side
    [ThreadStatic]
    private static UiInputSingleTouchLimiter? _instance;

    public static UiInputSingleTouchLimiter? instance => _instance;

    public static void Put(UiInputSingleTouchLimiter limiter)
    {
        // A second Put without a Pop throws, so a limiter in use is never silently replaced.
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
