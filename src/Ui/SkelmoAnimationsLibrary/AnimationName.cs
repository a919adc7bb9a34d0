/*
 * Carries one fixed name to the animation helpers through IAnimationName.
 */
using QuarnMobile.SkelmoAnimation.Helpers;

namespace SkelmoAnimationsLibrary;

public sealed class AnimationName(string value) : IAnimationName
{
    public string value { get; } = value;
}
