namespace QuarnMobile.SoundManager;

public sealed class MusicController(ISoundManager soundManager) : IMusicController, IDisposable
{
    private readonly Stack<MusicContextHandler> _musicHandlers = new();

    public IMusicContextHandler Push(MusicContext musicContext)
    {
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
        if (previous?.soundName != top.soundName)
            soundManager.PlayMusic(top.soundName);
        soundManager.SetMusicVolume(top.volume);
    }
}
