/*
 * Passes music requests on to the sound manager's controller and keeps a stack of its handlers, so
 * that volume changes reach the one pushed last.
 */
using QuarnMobile.SoundManager;

namespace Common.MusicController;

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

    /// <summary>
    /// Give music back in the reverse order of asking: the controller gets the handler passed in,
    /// while the local stack just drops its top. The cast accepts only handlers that Push made.
    /// </summary>
    public void Pop(IMusicContextHandler musicContextHandler)
    {
        musicController.Pop(((MusicContextHandler)musicContextHandler).musicHandler);
        _musicHandlers.Pop();
    }

    public void PushVolume(float volumeValue)
    {
        // With no music pushed, the change is silently dropped.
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
        // Forgets the handlers without popping them from the sound manager.
        _musicHandlers.Clear();
        isDisposed = true;
    }
}
