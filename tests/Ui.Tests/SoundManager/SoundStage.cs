/*
 * Sets up an engine, a silent audio driver and a sound manager, with preferences in a temporary
 * folder. Tests describe their sounds through Unit, move time with Pass and then look at what is
 * playing.
 */
using System.Threading;
using Orvex;
using QuarnMobile.PlatformOrvex;
using QuarnMobile.SoundManager;

namespace Ui.Tests.SoundManager;

using SoundManager = QuarnMobile.SoundManager.SoundManager;

/// A sound manager with sounds of a second each, stepped by hand.
internal sealed class SoundStage : IDisposable
{
    private readonly Dictionary<string, AudioClip> _clips = [];
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    private readonly SceneObject _parent;

    public SoundStage(Func<SoundStage, SMConfig> config)
    {
        engine = new Engine();
        // Asks for samples although nothing is heard, so clips go through their loading states.
        engine.audio.driver = new SilentAudioDriver { needsSamples = true };
        _parent = new SceneObject("Game");
        // The callback can use Unit but not manager, which is created only afterwards from its
        // result.
        this.config = config(this);
        manager = new SoundManager(this.config, _parent, preferences);
    }

    public Engine engine { get; }
    public SMConfig config { get; }
    public SoundManager manager { get; }
    /// <summary>
    /// Each read makes a new object over the same file, so saved values can be read back afresh.
    /// </summary>
    public Preferences preferences => new(Path.Combine(_folder, "preferences.json"));

    public IEnumerable<AudioSource> playing => _parent.GetComponentsInChildren<AudioSource>().Where(static source => source.isPlaying);

    public IEnumerable<(string clip, float volume)> heard =>
        playing.Select(static source => (source.clip!.name, MathF.Round(source.volume, 3)));

    public SMAudioUnit Unit(string name, float volume = 1)
    {
        // Units of one name share a clip, so a bank and a playing sound act on the same load
        // state; volume stays with the unit.
        if (!_clips.TryGetValue(name, out var clip))
            _clips.Add(name, clip = new AudioClip(name, static () => new float[AudioClip.DefaultSampleRate]));
        return new SMAudioUnit(name) { clip = clip, volume = volume, pitch = 1 };
    }

    /// <summary>
    /// Throws for a name that was never passed to Unit.
    /// </summary>
    public bool IsLoaded(string name) => _clips[name].loadState != AudioLoadState.Unloaded;

    public void Pass(float seconds)
    {
        // samples are worked out in the background
        SpinWait.SpinUntil(() => _clips.Values.All(static clip => clip.loadState != AudioLoadState.Loading));
        // The engine moves the sources first, so Update sees which of them have ended.
        engine.Step(seconds);
        manager.Update();
    }

    public void Dispose() => Directory.Delete(_folder, true);
}
