/*
 * Builds the sound manager and the music controller that plays through it, hands both out as
 * interfaces and owns their disposal.
 */
using Orvex;
using QuarnMobile.PlatformOrvex;

namespace QuarnMobile.SoundManager;

/// <summary>All of the game's sound.</summary>
public sealed class Root : IDisposable
{
    private readonly SoundManager _soundManager;
    private readonly MusicController _musicController;

    public Root(SMConfig config, SceneObject rootNodeParent, Preferences preferences)
    {
        _soundManager = new SoundManager(config, rootNodeParent, preferences);
        _musicController = new MusicController(_soundManager);
    }

    public ISoundManager soundManager => _soundManager;
    public IMusicController musicController => _musicController;

    public void Dispose()
    {
        // Goes first because it still calls StopMusic on the manager, which must not be torn down
        // by then.
        _musicController.Dispose();
        _soundManager.Dispose();
    }
}
