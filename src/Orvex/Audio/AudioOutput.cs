namespace Orvex;

/// <summary>Everything that is heard.</summary>
public sealed class AudioOutput
{
    private const int MaxVoices = 48;

    private static readonly AudioClip _silence = new("Silence", [0], sampleRate: 1);

    private readonly List<AudioSource> _playing = [];

    internal AudioOutput() { }

    /// <summary>The output changed, for example to other loudspeakers.</summary>
    public event Action? onChanged;

    public AudioMixer mixer { get; set; } = new();
    public IReadOnlyList<AudioSource> playing => _playing;

    /// <summary>Pauses every voice that doesn't ignore it.</summary>
    public bool isPaused { get; set; }

    public IAudioDriver driver { get; set; } = new SilentAudioDriver();

    /// <summary>Makes the clip ready to be played, unless nobody can hear it.</summary>
    public void Load(AudioClip clip)
    {
        if (driver.needsSamples)
            clip.Load();
    }

    /// <summary>A second of silence stands in for a clip that was never worked out.</summary>
    internal AudioClip GetPlayed(AudioClip clip) => driver.needsSamples || clip.loadState != AudioLoadState.Unloaded ? clip : _silence;

    internal void RaiseChanged() => onChanged?.Invoke();

    internal void Add(AudioSource source)
    {
        if (!_playing.Contains(source))
            _playing.Add(source);
    }

    internal void Update(float seconds)
    {
        driver.Update(seconds);
        for (var i = _playing.Count - 1; i >= 0; i--)
        {
            _playing[i].Update(driver, seconds);
            if (!_playing[i].isPlaying)
            {
                _playing[i].Stop();
                _playing.RemoveAt(i);
            }
        }
        while (_playing.Count > MaxVoices)
        {
            var least = _playing.MaxBy(static source => source.priority)!;
            least.Stop();
            _playing.Remove(least);
        }
    }
}
