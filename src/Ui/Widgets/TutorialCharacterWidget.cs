/*
 * Shows one of two figures and plays the chosen animation on it. Build creates both skeletons and
 * adds their animations by name, so ShowCharacter can be called only after it. One enum value
 * decides both the figure and the animation.
 */
using Orvex;
using QuarnMobile.SkelmoAnimation.Helpers;
using SkelmoAnimationsLibrary.Tutorial.Girls;

namespace Common.Core.Ui.Tutorial.Character;

/// <summary>One of the two who explain the game.</summary>
public sealed partial class TutorialCharacterWidget : KelvoBehavior
{
    private CanvasSkeleton _characterOneSkeleton;
    private CanvasSkeleton _characterTwoSkeleton;

    public void ShowCharacter(AnimationType animationType)
    {
        _characterOneSkeleton.sceneObject.SetActive(animationType == AnimationType.IdlePoseOne);
        // The second figure serves IdlePoseTwo and Wink. An undefined value such as 3 would show
        // it as well, before the switch throws.
        _characterTwoSkeleton.sceneObject.SetActive(animationType != AnimationType.IdlePoseOne);
        switch (animationType)
        {
            case AnimationType.IdlePoseOne:
                Animation(_characterOneSkeleton, GirlAnimationName.IdlePoseOne);
                break;
            case AnimationType.IdlePoseTwo:
                Animation(_characterTwoSkeleton, GirlAnimationName.IdlePoseTwo);
                break;
            case AnimationType.Wink:
                Animation(_characterTwoSkeleton, GirlAnimationName.Wink);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(animationType), animationType, null);
        }
    }

    private static void Animation(CanvasSkeleton skeleton, IAnimationName name) => skeleton.Play(name, true, 0);

    /// <summary>
    /// A new value needs a case in ShowCharacter and an animation added in Build; if it belongs to
    /// the first figure, both activation conditions change too.
    /// </summary>
    public enum AnimationType
    {
        IdlePoseOne = 0,
        IdlePoseTwo = 1,
        Wink = 2,
    }
}
