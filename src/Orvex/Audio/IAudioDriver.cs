namespace Orvex;

/// What plays sounds: the system's sound output, or nothing that can be heard.
public interface IAudioDriver : IDisposable
{
    IAudioStream Play(AudioStart start);

    /// Once a frame, with the seconds since the last one.
    void Update(float seconds);
}

/// Samples with all that stays the same while they play. Pan runs from -1, left, to 1, right; the delay is in seconds.
public readonly record struct AudioStart(float[] samples, int channels, int sampleRate, bool isLooped, float pan, float delay);

/// One sound that is being played. Disposed of, it falls silent.
public interface IAudioStream : IDisposable
{
    bool isFinished { get; }
    bool isPaused { set; }
    float gain { set; }

    /// 2 plays twice as fast and an octave higher.
    float pitch { set; }
}
