using System.Collections;
using Orvex;

namespace QuarnMobile.SkelmoAnimation.Helpers;

/// <summary>One play of an animation on a skeleton.</summary>
public class SkelmoAnimationHandler
{
    private readonly SkeletonTrack _trackEntry;
    private bool _destroyed;

    public SkelmoAnimationHandler(SkeletonTrack trackEntry)
    {
        _trackEntry = trackEntry;
        trackEntry.onEvent += passed => onEventTriggered?.Invoke(passed);
        trackEntry.onInterrupted += () => _destroyed = true;
        trackEntry.onDisposed += () => _destroyed = true;
    }

    public event Action<ClipEvent>? onEventTriggered;

    /// <summary>At its end, or replaced by another animation.</summary>
    public bool isFinished => _destroyed || !_trackEntry.loop && _trackEntry.animationTime >= _trackEntry.animationEnd;

    public bool isPaused => _trackEntry.timeScale <= 0;

    public void Pause() => _trackEntry.timeScale = 0;

    public void Resume() => _trackEntry.timeScale = 1;

    public void Reset() => _trackEntry.trackTime = 0;

    public IEnumerator WaitFinished()
    {
        while (!isFinished)
            yield return null;
    }

    public virtual void SetNormalizedTime(float value)
    {
        if (value is not (>= 0 and <= 1))
            throw new Exception("Normalized time must be in range [0, 1]");
        _trackEntry.trackTime = value * (_trackEntry.animationEnd - _trackEntry.animationStart);
    }
}

/// <summary>Holds the last pose of its part of an animation.</summary>
public sealed class SkelmoAnimationIntervalHandler : SkelmoAnimationHandler
{
    public SkelmoAnimationIntervalHandler(SkeletonTrack trackEntry) : base(trackEntry) => trackEntry.onComplete += Pause;
}

/// <summary>Remembers for a process that an event of an animation came.</summary>
public sealed class AnimationEventHandler
{
    private bool _isTriggered;

    public bool isTriggered => _isTriggered;

    public void Trigger() => _isTriggered = true;
}

public interface IAnimationName
{
    string value { get; }
}
