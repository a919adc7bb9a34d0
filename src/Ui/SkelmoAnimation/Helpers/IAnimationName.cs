/*
 * Lets the helpers take an animation's name as a type of its own instead of a bare string.
 */
namespace QuarnMobile.SkelmoAnimation.Helpers;

public interface IAnimationName
{
    string value { get; }
}
