using System.Threading.Tasks;

namespace Orvex;

public enum AudioLoadState { Unloaded, Loading, Loaded }

/// <summary>
/// A sound as samples from -1 to 1, those of several channels side by side. One made from a function is worked out
/// in the background when it is first wanted, and can be let go again.
/// </summary>
public sealed class AudioClip
{
    public const int DefaultSampleRate = 44100;

    /// <summary>A table's many sounds are wanted just when it opens; the other half of the cores paints it.</summary>
    private static readonly TaskFactory _background = new(
        new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount / 2)).ConcurrentScheduler);

    private readonly Func<float[]>? _make;
    private Task<float[]>? _making;
    private float[]? _samples;

    public AudioClip(string name, float[] samples, int channels = 1, int sampleRate = DefaultSampleRate)
        : this(name, channels, sampleRate) => _samples = samples;

    public AudioClip(string name, Func<float[]> make, int channels = 1, int sampleRate = DefaultSampleRate)
        : this(name, channels, sampleRate) => _make = make;

    private AudioClip(string name, int channels, int sampleRate)
    {
        this.name = name;
        this.channels = channels;
        this.sampleRate = sampleRate;
    }

    public string name { get; }
    public int channels { get; }
    public int sampleRate { get; }

    public AudioLoadState loadState => samples != null ? AudioLoadState.Loaded
        : _making != null ? AudioLoadState.Loading : AudioLoadState.Unloaded;

    /// <summary>Null until they are loaded.</summary>
    public float[]? samples
    {
        get
        {
            if (_samples == null && _making is { IsCompleted: true })
            {
                _samples = _making.GetAwaiter().GetResult();
                _making = null;
            }
            return _samples;
        }
    }

    public void Load()
    {
        if (samples == null && _making == null)
            _making = _background.StartNew(_make!);
    }

    public void Unload()
    {
        if (_make == null)
            return;
        _samples = null;
        _making = null;
    }
}
