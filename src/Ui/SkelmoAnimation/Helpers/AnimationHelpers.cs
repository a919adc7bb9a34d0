/*
 * Puts an animation on a track of a skeleton and wraps the track in a handler for the caller. The
 * public starters differ mainly in the function they lead to Set, which picks the start time once
 * the track exists. The Rewind family also stops the track, so it shows a still pose until the
 * handler's Resume. Event times are read from the clip, and an event that isn't there throws.
 */
using Orvex;

namespace QuarnMobile.SkelmoAnimation.Helpers;

/// <summary>Starts animations on a skeleton, or shows one pose of them. The pose is there at once.</summary>
public static class AnimationHelpers
{
    public static SkelmoAnimationHandler Play(this Skeleton target, IAnimationName name, bool loop, int trackIndex)
        => new(target.Set(name, loop, trackIndex, static _ => 0));

    public static SkelmoAnimationHandler PlayFromEvent(this Skeleton target, IAnimationName name, bool loop, string eventName, int trackIndex)
        => new(target.Set(name, loop, trackIndex, track => GetEventTime(track, eventName)));

    /// <summary>
    /// With 0.5 and 1.25 the track time still starts at 0, because it counts from animationStart;
    /// the handler pauses the track on completion.
    /// </summary>
    public static SkelmoAnimationIntervalHandler PlayInterval(
        this Skeleton target, IAnimationName name, float startTime, float finishTime, int trackIndex)
        => new(target.Set(name, false, trackIndex, track =>
        {
            track.animationStart = startTime;
            track.animationEnd = finishTime;
            return 0;
        }));

    public static SkelmoAnimationHandler RewindToBeginning(this Skeleton target, IAnimationName name, int trackIndex)
        => target.RewindToTime(name, 0, trackIndex);

    public static SkelmoAnimationHandler RewindToTime(this Skeleton target, IAnimationName name, float trackTime, int trackIndex)
        => target.Rewind(name, trackIndex, _ => trackTime);

    public static SkelmoAnimationHandler RewindToEnd(this Skeleton target, IAnimationName name, int trackIndex)
        => target.Rewind(name, trackIndex, static track => track.animationEnd);

    public static SkelmoAnimationHandler RewindToEvent(this Skeleton target, IAnimationName name, string eventName, int trackIndex)
        => target.Rewind(name, trackIndex, track => GetEventTime(track, eventName));

    public static float GetEventTime(SkeletonTrack trackEntry, string eventName) => GetEventTime(trackEntry.animation, eventName);

    /// <summary>
    /// Needs no playing track: the clip is found by its exact name, and First throws if there is
    /// none.
    /// </summary>
    public static float GetEventTime(this Skeleton target, IAnimationName name, string eventName)
        => GetEventTime(target.animations.First(animation => animation.name == name.value), eventName);

    /// <summary>
    /// The first event with the name counts. One at time 0 gives 0, as only a missing event yields
    /// null and throws.
    /// </summary>
    private static float GetEventTime(Clip animation, string eventName)
        => animation.events.FirstOrDefault(passed => passed.method == eventName)?.time
            ?? throw new Exception("No such event found") { Data = { ["EventName"] = eventName } };

    private static SkelmoAnimationHandler Rewind(this Skeleton target, IAnimationName name, int trackIndex, Func<SkeletonTrack, float> time)
        => new(target.Set(name, false, trackIndex, track =>
        {
            track.timeScale = 0;
            return time(track);
        }));

    private static SkeletonTrack Set(this Skeleton target, IAnimationName name, bool loop, int trackIndex, Func<SkeletonTrack, float> time)
    {
        var track = target.SetAnimation(trackIndex, name.value, loop);
        // Must follow SetAnimation, because the function reads or changes the new track.
        track.trackTime = time(track);
        // Advancing by 0 applies the pose at the chosen time without moving past it.
        target.Advance(0);
        return track;
    }
}
