namespace Orvex;

/// <summary>A voice: plays one clip at a time, until it is stopped or its object is off.</summary>
public sealed class AudioSource : Component
{
    private IAudioStream? _stream;
    private float _delay;
    private bool _isWaiting;

    public AudioClip? clip { get; set; }
    public AudioGroup? group { get; set; }
    public float volume { get; set; } = 1;
    public float pitch { get; set; } = 1;

    /// <summary>From -1, left, to 1, right. Counts from the next start on, like `isLooped`.</summary>
    public float pan { get; set; }
    public bool isLooped { get; set; }

    /// <summary>0 is the most important, 256 the least: with too many sounds at once, the least important fall silent.</summary>
    public int priority { get; set; } = 128;

    /// <summary>Plays on while all others are paused.</summary>
    public bool ignoresPause { get; set; }

    /// <summary>Also while it waits for its delay or its clip.</summary>
    public bool isPlaying => _isWaiting || _stream is { isFinished: false };

    public void Play(float delay = 0)
    {
        Stop();
        if (clip == null || !isActiveAndEnabled)
            return;
        engine.audio.Load(clip);
        (_isWaiting, _delay) = (true, delay);
        engine.audio.Add(this);
    }

    public void Stop()
    {
        _isWaiting = false;
        _stream?.Dispose();
        _stream = null;
    }

    internal override void TurnedOff() => Stop();

    internal void Update(IAudioDriver driver, float seconds)
    {
        var isPaused = engine.audio.isPaused && !ignoresPause;
        if (_isWaiting && !isPaused)
        {
            // what begins before the next frame is handed on with the rest of its delay: hits a few milliseconds apart stay so
            if (_delay >= seconds)
            {
                _delay -= seconds;
            }
            else if (clip != null && engine.audio.GetPlayed(clip) is { samples: { } samples } played)
            {
                _isWaiting = false;
                _stream = driver.Play(new AudioStart(samples, played.channels, played.sampleRate, isLooped, pan, _delay));
            }
        }
        if (_stream == null)
            return;
        _stream.gain = volume * (group?.gain ?? 1);
        _stream.pitch = pitch;
        _stream.isPaused = isPaused;
    }
}
