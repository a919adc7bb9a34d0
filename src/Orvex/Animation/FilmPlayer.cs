namespace Orvex;

/// <summary>Shows a film made of the game's own pictures: a clip moves the objects below the player, and can be run to any frame.</summary>
public sealed class FilmPlayer : KelvoBehavior
{
    public const int FrameRate = 30;

    private double _time;

    /// <summary>The last frame was shown.</summary>
    public event Action? onEnded;

    public Clip? clip { get; set; }
    public bool isPrepared { get; private set; }
    public bool isPlaying { get; private set; }

    /// <summary>In seconds.</summary>
    public double time
    {
        get => _time;
        set
        {
            _time = Math.Clamp(value, 0, clip?.length ?? 0);
            clip?.Apply((float)_time);
        }
    }

    public int currentFrame
    {
        get => (int)(_time * FrameRate + .001);
        set => time = (double)value / FrameRate;
    }

    /// <summary>Shows the first frame.</summary>
    public void Prepare()
    {
        time = 0;
        isPrepared = true;
    }

    public void Play()
    {
        if (!isPrepared)
            Prepare();
        isPlaying = true;
    }

    public void Pause() => isPlaying = false;

    protected override void OnDisabled() => Pause();

    protected override void OnUpdate()
    {
        if (!isPlaying)
            return;
        time += frame.unscaledDeltaTime;
        if (clip != null && _time < clip.length)
            return;
        isPlaying = false;
        onEnded?.Invoke();
    }
}
