using QuarnMobile.SoundManager;

namespace Common.MusicController;

/// <summary>The music asked for last is heard; when it is given back the one before goes on.</summary>
public interface IMusicController
{
    bool isDisposed { get; }

    IMusicContextHandler Push(MusicContext musicContext);

    void Pop(IMusicContextHandler musicContextHandler);

    /// <summary>Of the music that plays.</summary>
    void PushVolume(float volumeValue);

    void PopVolume();
}

/// <summary>The music controller that flows are given.</summary>
public sealed class Component(QuarnMobile.SoundManager.IMusicController musicController) : IMusicController, IDisposable
{
    private readonly Stack<QuarnMobile.SoundManager.IMusicContextHandler> _musicHandlers = new();

    public bool isDisposed { get; private set; }

    public IMusicContextHandler Push(MusicContext musicContext)
    {
        var handler = musicController.Push(musicContext);
        _musicHandlers.Push(handler);
        return new MusicContextHandler(handler);
    }

    public void Pop(IMusicContextHandler musicContextHandler)
    {
        musicController.Pop(((MusicContextHandler)musicContextHandler).musicHandler);
        _musicHandlers.Pop();
    }

    public void PushVolume(float volumeValue)
    {
        if (_musicHandlers.TryPeek(out var top))
            top.PushVolume(volumeValue);
    }

    public void PopVolume()
    {
        if (_musicHandlers.TryPeek(out var top))
            top.PopVolume();
    }

    public void Dispose()
    {
        if (isDisposed)
            throw new Exception("Already disposed");
        _musicHandlers.Clear();
        isDisposed = true;
    }
}

/// <summary>Held by whoever asked for the music, to give it back.</summary>
public interface IMusicContextHandler;

public sealed record MusicContextHandler(QuarnMobile.SoundManager.IMusicContextHandler musicHandler) : IMusicContextHandler;

public static class MusicControllerStaticContainer
{
    // one game to a thread: tests run several side by side
    [ThreadStatic]
    private static IMusicController? _instance;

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
