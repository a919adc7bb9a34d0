namespace Orvex;

public class AudioSourceTests
{
    private readonly Engine _engine = new();
    private readonly Driver _driver = new();
    private readonly AudioSource _source = new SceneObject("Voice").AddComponent<AudioSource>();

    public AudioSourceTests()
    {
        _engine.audio.driver = _driver;
        _source.clip = new AudioClip("Second", new float[AudioClip.DefaultSampleRate]);
    }

    [Fact]
    public void PlaysOnceAfterItsDelay()
    {
        _source.Play(.5f);
        _engine.Step(.4f);
        Assert.Equal((true, 0), (_source.isPlaying, _driver.started));
        _engine.Step(.2f);
        Assert.Equal((true, 1), (_source.isPlaying, _driver.started));
        // to the moment, not to the frame
        Assert.Equal(.1f, _driver.delay, .001f);
        _engine.Step(1);
        Assert.True(_source.isPlaying);
        _engine.Step(.2f);
        Assert.False(_source.isPlaying);
    }

    [Fact]
    public void TheListenersPauseHoldsAllButThoseThatIgnoreIt()
    {
        var ignoring = new SceneObject("Interface").AddComponent<AudioSource>();
        (ignoring.clip, ignoring.ignoresPause) = (_source.clip, true);
        _source.Play();
        ignoring.Play();
        _engine.Step();
        _engine.audio.isPaused = true;
        _engine.Step();
        _engine.Step(2);
        _engine.Step();
        Assert.Equal((true, false), (_source.isPlaying, ignoring.isPlaying));
        _engine.audio.isPaused = false;
        _engine.Step();
        _engine.Step(2);
        Assert.False(_source.isPlaying);
    }

    [Fact]
    public void AParameterSetsTheVolumeOfItsGroupAndAllBelow()
    {
        var mixer = _engine.audio.mixer;
        var all = mixer.AddGroup("All", parameter: "Volume");
        _source.group = mixer.AddGroup("Music", all, "MusicVolume");
        _source.volume = .5f;
        _source.Play();
        mixer.SetParameter("Volume", -20);
        _engine.Step(1);
        Assert.Equal(.05f, _driver.last.gain, .001f);
        mixer.SetParameter("MusicVolume", -80);
        _engine.Step();
        Assert.Equal(0, _driver.last.gain);
        mixer.ClearParameter("MusicVolume");
        _engine.Step();
        Assert.Equal(.05f, _driver.last.gain, .001f);
    }

    [Fact]
    public void TurnedOffItFallsSilent()
    {
        _source.isLooped = true;
        _source.Play();
        _engine.Step(5);
        _engine.Step(5);
        Assert.True(_source.isPlaying);
        _source.sceneObject.SetActive(false);
        Assert.False(_source.isPlaying);
    }

    private sealed class Driver : IAudioDriver
    {
        private readonly SilentAudioDriver _silent = new();

        public int started;
        public float delay;
        public Stream last = null!;

        public IAudioStream Play(AudioStart start)
        {
            started++;
            delay = start.delay;
            return last = new Stream(_silent.Play(start));
        }

        public void Update(float seconds) => _silent.Update(seconds);

        public void Dispose() => _silent.Dispose();
    }

    private sealed class Stream(IAudioStream inner) : IAudioStream
    {
        private float _gain;

        public bool isFinished => inner.isFinished;
        public bool isPaused { set => inner.isPaused = value; }
        public float pitch { set => inner.pitch = value; }
        public float gain { get => _gain; set => inner.gain = _gain = value; }

        public void Dispose() => inner.Dispose();
    }
}
