/*
 * Decides which music is heard by keeping a stack of context handlers with the top one in force.
 * Push, and Pop while contexts remain, end in PlayTop, which subscribes the sound manager's volume
 * setter to the new top. A covered handler still stores its volume changes, but they are heard
 * only once it is on top again. Handlers must be popped in the reverse order of their pushes.
 */
namespace QuarnMobile.SoundManager;

/// <summary>The music of the context that was pushed last is heard.</summary>
public interface IMusicController
{
    IMusicContextHandler Push(MusicContext musicContext);

    void Pop(IMusicContextHandler musicContextHandler);
}

public sealed class MusicController(ISoundManager soundManager) : IMusicController, IDisposable
{
    private readonly Stack<MusicContextHandler> _musicHandlers = new();

    public IMusicContextHandler Push(MusicContext musicContext)
    {
        // Leaves null for the first context. An earlier top is unsubscribed so that it can't
        // change the volume while covered.
        _musicHandlers.TryPeek(out var previous);
        if (previous != null)
            previous.onVolumeChanged -= soundManager.SetMusicVolume;
        var handler = new MusicContextHandler(musicContext.musicName, musicContext.volume);
        _musicHandlers.Push(handler);
        PlayTop(previous);
        return handler;
    }

    public void Pop(IMusicContextHandler musicContextHandler)
    {
        // Peek itself throws on an empty stack; the exception below is for a handler that is
        // covered or already popped.
        if (_musicHandlers.Peek() != musicContextHandler)
            throw new Exception("Attempt to pop inactive musicContext");
        var popped = _musicHandlers.Pop();
        popped.onVolumeChanged -= soundManager.SetMusicVolume;
        if (_musicHandlers.Count == 0)
            soundManager.StopMusic();
        else
            PlayTop(popped);
    }

    public void Dispose()
    {
        // Just the top handler is subscribed, so removing that one is enough before the stack is
        // cleared.
        if (!_musicHandlers.TryPeek(out var top))
            return;
        top.onVolumeChanged -= soundManager.SetMusicVolume;
        soundManager.StopMusic();
        _musicHandlers.Clear();
    }

    /// <summary>The same music plays on.</summary>
    private void PlayTop(MusicContextHandler? previous)
    {
        var top = _musicHandlers.Peek();
        top.onVolumeChanged += soundManager.SetMusicVolume;
        // A null previous differs from every name, so the first context starts its track. From
        // "Map" at 1 to "Map" at 0.5, only the volume moves.
        if (previous?.soundName != top.soundName)
            soundManager.PlayMusic(top.soundName);
        // Must follow PlayMusic, because the volume goes to the tracks that exist at the time of
        // the call.
        soundManager.SetMusicVolume(top.volume);
    }
}

/// <summary>Makes the music of one context louder or softer for a while.</summary>
public interface IMusicContextHandler
{
    void PushVolume(float volume);

    void PopVolume();
}

public sealed class MusicContextHandler : IMusicContextHandler
{
    private readonly Stack<float> _soundStack = new();

    public MusicContextHandler(string soundName, float volume)
    {
        this.soundName = soundName;
        _soundStack.Push(volume);
    }

    public event Action<float>? onVolumeChanged;

    public string soundName { get; }
    /// <summary>
    /// Follows the top of the stack: after a start at 1, a push of 0.3 and a pop, it is 1 again.
    /// </summary>
    public float volume => _soundStack.Peek();

    public void PushVolume(float volume)
    {
        _soundStack.Push(volume);
        onVolumeChanged?.Invoke(volume);
    }

    public void PopVolume()
    {
        _soundStack.Pop();
        onVolumeChanged?.Invoke(volume);
    }
}

public sealed record MusicContext(string musicName, float volume);
