namespace Orvex;

/// <summary>
/// A figure of many parts that plays named animations on numbered tracks; a higher track writes over a lower one.
/// The animations are clips, whose timed events are known by their method names.
/// </summary>
public abstract class Skeleton : KelvoBehavior
{
    private readonly List<Clip> _animations = [];
    private readonly List<SkeletonTrack?> _tracks = [];

    public IReadOnlyList<Clip> animations => _animations;
    public IReadOnlyList<SkeletonTrack?> tracks => _tracks;
    public float timeScale { get; set; } = 1;

    public Clip Add(string name, float length)
    {
        var clip = new Clip(name, length);
        _animations.Add(clip);
        return clip;
    }

    public Clip? Find(string name) => _animations.Find(animation => animation.name == name);

    /// <summary>Takes the track from what plays on it.</summary>
    public SkeletonTrack SetAnimation(int track, string name, bool loop)
    {
        var animation = Find(name) ?? throw new ArgumentException($"{this.name} has no animation \"{name}\"");
        while (_tracks.Count <= track)
            _tracks.Add(null);
        var before = _tracks[track];
        var entry = _tracks[track] = new SkeletonTrack(animation, loop);
        before?.Interrupt();
        return entry;
    }

    public void ClearTrack(int track)
    {
        if (track >= _tracks.Count || _tracks[track] is not { } entry)
            return;
        _tracks[track] = null;
        entry.Dispose();
    }

    /// <summary>Moves all tracks on and shows the pose; with 0 seconds it only shows the pose.</summary>
    public void Advance(float seconds)
    {
        for (var i = 0; i < _tracks.Count; i++)
        {
            if (_tracks[i] is not { } track)
                continue;
            if (seconds > 0)
                track.Advance(seconds * timeScale);
            track.animation.Apply(track.animationTime);
            if (track.trackTime >= track.trackEnd)
                ClearTrack(i);
        }
    }

    internal override void TurnedOn()
    {
        base.TurnedOn();
        engine.posing.Add(this);
    }

    internal override void Pose() => Advance(frame.deltaTime);
}

/// <summary>A skeleton on a canvas.</summary>
public sealed class CanvasSkeleton : Skeleton;

/// <summary>A skeleton in the scene.</summary>
public sealed class SceneSkeleton : Skeleton;
