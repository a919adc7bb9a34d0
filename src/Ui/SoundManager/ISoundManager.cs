namespace QuarnMobile.SoundManager;

/// <summary>Plays everything that is heard, by name. Delays are in seconds.</summary>
public interface ISoundManager : IDisposable
{
    event Action? onMusicMuteChanged;
    event Action? onSoundMuteChanged;

    bool musicMuted { get; }
    bool soundMuted { get; }

    void Update();

    void LoadSoundBank(string bankName);

    void UnloadSoundBank(string bankName);

    void PlayMusic(string musicName);

    void StopMusic();

    /// <summary>Pauses with the game.</summary>
    ISound PlaySound(string? soundName, float delay);

    /// <summary>Plays on while the game is paused.</summary>
    ISound PlaySoundUi(string? soundName, float delay);

    void Pause();

    void UnPause();

    void SetMusicMuted(bool mute);

    void SetSoundMuted(bool mute);

    void SetMusicVolume(float volume);
}

/// <summary>One play of a sound. A play that was refused is never valid, and can be handled like any other.</summary>
public interface ISound
{
    event Action? onSoundFinished;

    string? name { get; }
    bool isValid { get; }

    ISound SetVolume(float volume);

    ISound SetPitch(float pitch);

    ISound SetLooped(bool looped);

    void Stop();

    bool IsValidAndFinished();
}
