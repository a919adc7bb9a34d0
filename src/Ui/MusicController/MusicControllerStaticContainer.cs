namespace Common.MusicController;

public static class MusicControllerStaticContainer
{
    [ThreadStatic]
    private static IMusicController? _instance;

    public static IMusicController? instance => _instance;

    public static void Put(IMusicController musicManager) => _instance = _instance == null
        ? musicManager
        : throw new InvalidOperationException("MusicController already put");

    public static void Pop() => _instance = _instance == null
        ? throw new InvalidOperationException("Does`t has MusicController")
        : null;
}
