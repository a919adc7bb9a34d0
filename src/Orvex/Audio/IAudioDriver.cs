namespace Orvex;

/// <summary>What plays sounds: the system's sound output, or nothing that can be heard.</summary>
public interface IAudioDriver : IDisposable
{
    /// <summary>Where nothing is heard, nothing needs to be synthesised.</summary>
    bool needsSamples => true;

    IAudioStream Play(AudioStart start);

    /// <summary>Once a frame, with the seconds since the last one.</summary>
    void Update(float seconds);
}

/// <summary>Samples with all that stays the same while they play. Pan runs from -1, left, to 1, right; the delay is in seconds.</summary>
public readonly record struct AudioStart(float[] samples, int channels, int sampleRate, bool isLooped, float pan, float delay);

/// <summary>One sound that is being played. Disposed of, it falls silent.</summary>
public interface IAudioStream : IDisposable
{
    bool isFinished { get; }
    bool isPaused { set; }
    float gain { set; }

    /// <summary>2 plays twice as fast and an octave higher.</summary>
    float pitch { set; }
}
