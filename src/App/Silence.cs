/*
 * Accepts the calls of a sound manager and plays nothing. One object is both the manager and the
 * sound it returns, so a chain such as PlaySound followed by SetVolume comes back to the same
 * instance. The mute flags are still kept and announced.
 */
using QuarnMobile.SoundManager;

/// Stands in for the sound manager.
internal sealed class Silence : ISoundManager, ISound
{
    public event Action? onMusicMuteChanged;
    public event Action? onSoundMuteChanged;
    /// <summary>
    /// No sound ever finishes here, so handlers are dropped.
    /// </summary>
    public event Action? onSoundFinished { add { } remove { } }

    public bool musicMuted { get; private set; }
    public bool soundMuted { get; private set; }
    public string? name => null;
    public bool isValid => false;

    public void Update() { }

    public void LoadSoundBank(string bankName) { }

    public void UnloadSoundBank(string bankName) { }

    public void PlayMusic(string musicName) { }

    public void StopMusic() { }

    public ISound PlaySound(string? soundName, float delay) => this;

    public ISound PlaySoundUi(string? soundName, float delay) => this;

    public void Pause() { }

    public void UnPause() { }

    public void SetMusicMuted(bool mute)
    {
        // Stored before the event, so a handler already reads the new value. Setting the same
        // value again raises the event too.
        musicMuted = mute;
        onMusicMuteChanged?.Invoke();
    }

    public void SetSoundMuted(bool mute)
    {
        soundMuted = mute;
        onSoundMuteChanged?.Invoke();
    }

    public void SetMusicVolume(float volume) { }

    public ISound SetVolume(float volume) => this;

    public ISound SetPitch(float pitch) => this;

    public ISound SetLooped(bool looped) => this;

    public void Stop() { }

    public bool IsValidAndFinished() => false;

    public void Dispose() { }
}
