using QuarnMobile.SkelmoAnimation.Helpers;

namespace SkelmoAnimationsLibrary;

public sealed class AnimationName(string value) : IAnimationName
{
    private readonly string _value = value;

    public string value => _value;
}
