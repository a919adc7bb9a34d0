using Orvex;

namespace QuarnMobile.SkelmoAnimation.Helpers;

/// <summary>Holds the last pose of its part of an animation.</summary>
public sealed class SkelmoAnimationIntervalHandler : SkelmoAnimationHandler
{
    public SkelmoAnimationIntervalHandler(SkeletonTrack trackEntry) : base(trackEntry) => trackEntry.onComplete += Pause;
}
