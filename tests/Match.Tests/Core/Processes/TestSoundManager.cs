/*
 * Stands in for the sound manager in tests and plays nothing. Both play methods end in PlaySound,
 * which appends a Sound to the public list and hands that same object back, so a test can read
 * from the list what was asked for and what the caller then did to it. The other methods of the
 * manager are empty, and both mute flags read as off.
 */
using QuarnMobile.SoundManager;

namespace Common.Core.Processes;

internal sealed class TestSoundManager : ISoundManager
{
    public readonly List<Sound> sounds = [];

    /// <summary>
    /// Empty accessors satisfy the interface without storing handlers, so nothing can raise this
    /// event.
    /// </summary>
    public event Action? onMusicMuteChanged { add { } remove { } }
    public event Action? onSoundMuteChanged { add { } remove { } }

    public bool musicMuted => false;
    public bool soundMuted => false;

    public ISound PlaySound(string? soundName, float delay)
    {
        sounds.Add(new Sound(soundName));
        return sounds[^1];
    }

    public ISound PlaySoundUi(string? soundName, float delay) => PlaySound(soundName, delay);

    public void Update() { }

    public void LoadSoundBank(string bankName) { }

    public void UnloadSoundBank(string bankName) { }

    public void PlayMusic(string musicName) { }

    public void StopMusic() { }

    public void Pause() { }

    public void UnPause() { }

    public void SetMusicMuted(bool mute) { }

    public void SetSoundMuted(bool mute) { }

    public void SetMusicVolume(float volume) { }

    public void Dispose() { }

    public sealed class Sound(string? name) : ISound
    {
        public event Action? onSoundFinished { add { } remove { } }

        public string? name { get; } = name;
        public bool isValid { get; private set; } = true;
        public float volume { get; private set; } = 1;
        public bool isLooped { get; private set; }

        public ISound SetVolume(float volume)
        {
            this.volume = volume;
            return this;
        }

        public ISound SetPitch(float pitch) => this;

        public ISound SetLooped(bool looped)
        {
            isLooped = looped;
            return this;
        }

        public void Stop() => isValid = false;

        /// <summary>
        /// Stays false even after Stop, so a caller that waits for this to turn true goes on
        /// waiting.
        /// </summary>
        public bool IsValidAndFinished() => false;
    }
}
