namespace QuarnMobile.SoundManager;

/// <summary>Makes the music of one context louder or softer for a while.</summary>
public interface IMusicContextHandler
{
    void PushVolume(float volume);

    void PopVolume();
}
