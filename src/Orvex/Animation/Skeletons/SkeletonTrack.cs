namespace Orvex;

/// <summary>An animation on one of the tracks of a skeleton. Times are in seconds.</summary>
public sealed class SkeletonTrack
{
    internal SkeletonTrack(Clip animation, bool loop)
    {
        this.animation = animation;
        this.loop = loop;
        animationEnd = animation.length;
    }

    public event Action<ClipEvent>? onEvent;

    /// <summary>The end of the animation, or of a round of it, was reached.</summary>
    public event Action? onComplete;

    /// <summary>Another animation took the track.</summary>
    public event Action? onInterrupted;

    /// <summary>Nothing will happen on this entry any more.</summary>
    public event Action? onDisposed;

    public Clip animation { get; }
    public bool loop { get; set; }

    /// <summary>The part of the animation that is played.</summary>
    public float animationStart { get; set; }

    public float animationEnd { get; set; }

    /// <summary>How long the entry has been playing; it starts at `animationStart` and may run on beyond the end.</summary>
    public float trackTime { get; set; }

    /// <summary>When the track is cleared.</summary>
    public float trackEnd { get; set; } = float.MaxValue;
    public float timeScale { get; set; } = 1;

    public float animationTime => ToAnimationTime(trackTime);

    private float duration => animationEnd - animationStart;

    internal void Advance(float seconds)
    {
        if (timeScale == 0)
            return;
        var before = trackTime;
        trackTime += seconds * timeScale;
        if (trackTime <= before)
            return;
        SendEvents(before);
        var rounds = duration <= 0 ? 0 : (int)(trackTime / duration) - (int)(before / duration);
        if (loop ? rounds > 0 : before < duration && trackTime >= duration)
            onComplete?.Invoke();
    }

    internal void Interrupt()
    {
        onInterrupted?.Invoke();
        Dispose();
    }

    internal void Dispose() => onDisposed?.Invoke();

    private void SendEvents(float before)
    {
        var from = ToAnimationTime(before);
        var to = animationTime;
        var isWrapped = loop && to < from;
        foreach (var passed in animation.events)
        {
            if (passed.time < animationStart || passed.time > animationEnd)
                continue;
            var isLast = !loop && to >= animationEnd && before < duration;
            if (isWrapped ? passed.time >= from || passed.time < to : passed.time >= from && (passed.time < to || isLast))
                onEvent?.Invoke(passed);
        }
    }

    private float ToAnimationTime(float time)
        => loop && duration > 0
            ? animationStart + time % duration
            : Math.Min(time + animationStart, animationEnd);
}
