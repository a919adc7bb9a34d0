/*
 * Lets menu code run without audio by acting as both the sound manager and the sound it hands out.
 * PlaySound notes the name and returns the log itself, so chained calls such as SetVolume land on
 * the same object and change nothing.
 */
using QuarnMobile.SoundManager;

namespace Ui.Tests.MenuSystem;

/// Remembers what would have been heard.
internal sealed class SoundLog : ISoundManager, ISound
{
    /// <summary>
    /// The empty accessors satisfy the interface but drop the handler, so a subscriber is never
    /// called.
    /// </summary>
    public event Action? onMusicMuteChanged { add { } remove { } }
    public event Action? onSoundMuteChanged { add { } remove { } }
    public event Action? onSoundFinished { add { } remove { } }

    /// <summary>
    /// Holds names in call order, with repeats and nulls kept; PlaySoundUi adds here too, through
    /// PlaySound.
    /// </summary>
    public List<string?> played { get; } = [];
    public bool musicMuted => false;
    public bool soundMuted => false;
    public string? name => null;
    public bool isValid => false;

    public ISound PlaySound(string? soundName, float delay)
    {
        played.Add(soundName);
        return this;
    }

    public ISound PlaySoundUi(string? soundName, float delay) => PlaySound(soundName, delay);

    public ISound SetVolume(float volume) => this;

    public ISound SetPitch(float pitch) => this;

    public ISound SetLooped(bool looped) => this;

    public bool IsValidAndFinished() => false;

    public void Update() { }

    public void LoadSoundBank(string bankName) { }

    public void UnloadSoundBank(string bankName) { }

    public void PlayMusic(string musicName) { }

    public void StopMusic() { }

    public void Stop() { }

    public void Pause() { }

    public void UnPause() { }

    public void SetMusicMuted(bool mute) { }

    public void SetSoundMuted(bool mute) { }

    public void SetMusicVolume(float volume) { }

    public void Dispose() { }
}
