namespace QuarnMobile.SoundManager;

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
