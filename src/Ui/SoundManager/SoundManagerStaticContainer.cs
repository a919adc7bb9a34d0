namespace QuarnMobile.SoundManager;

/// <summary>The sound manager for widgets, which nothing is handed to.</summary>
public static class SoundManagerStaticContainer
{
    // one game to a thread: tests run several side by side
    [ThreadStatic]
    private static ISoundManager? _instance;

    public static ISoundManager? instance => _instance;

    public static void Put(ISoundManager soundManager)
    {
        if (_instance != null)
            throw new Exception("SoundManager already put");
        _instance = soundManager;
    }

    public static void Pop()
    {
        if (_instance == null)
            throw new Exception("Does`t has SoundManager");
        _instance = null;
    }
}
