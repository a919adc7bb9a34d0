namespace Orvex;

/// <summary>Keeps time like a real one and makes no sound.</summary>
public sealed class SilentAudioDriver : IAudioDriver
{
    private readonly List<Stream> _streams = [];

    public bool needsSamples { get; init; }

    public IAudioStream Play(AudioStart start)
    {
        var stream = new Stream(start);
        _streams.Add(stream);
        return stream;
    }

    public void Update(float seconds)
    {
        foreach (var stream in _streams)
            stream.Advance(seconds);
        _streams.RemoveAll(static stream => stream.isFinished);
    }

    public void Dispose() => _streams.Clear();

    private sealed class Stream(AudioStart start) : IAudioStream
    {
        private double _left = start.delay + (double)start.samples.Length / start.channels / start.sampleRate;

        public bool isFinished { get; private set; }
        public bool isPaused { get; set; }
        public float gain { get; set; }
        public float pitch { get; set; } = 1;

        public void Advance(float seconds)
        {
            if (isPaused || start.isLooped)
                return;
            _left -= seconds * pitch;
            isFinished |= _left <= 0;
        }

        public void Dispose() => isFinished = true;
    }
}
