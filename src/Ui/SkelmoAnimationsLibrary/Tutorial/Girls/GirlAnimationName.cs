/*
 * Names the girl's two idle poses and her wink; the first pose's text is simply animation.
 */
namespace SkelmoAnimationsLibrary.Tutorial.Girls;

public static class GirlAnimationName
{
    public static readonly AnimationName IdlePoseOne = new("animation");
    public static readonly AnimationName IdlePoseTwo = new("Idle");
    public static readonly AnimationName Wink = new("Wink");
}
