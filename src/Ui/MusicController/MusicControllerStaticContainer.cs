/*
 * Makes one music controller reachable from anywhere on its thread; Put and Pop must alternate, or
 * they throw.
 */
namespace Common.MusicController;

public static class MusicControllerStaticContainer
{
    // one game to a thread: tests run several side by side
    [ThreadStatic]
    private static IMusicController? _instance;

    /// <summary>
    /// Null before Put, after Pop and on threads that made no Put.
    /// </summary>
    public static IMusicController? instance => _instance;

    public static void Put(IMusicController musicManager)
    {
        if (_instance != null)
            throw new Exception("MusicController already put");
        _instance = musicManager;
    }

    public static void Pop()
    {
        if (_instance == null)
            throw new Exception("Does`t has MusicController");
        _instance = null;
    }
}
