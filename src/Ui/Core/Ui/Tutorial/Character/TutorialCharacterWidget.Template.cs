/*
 * Builds a fox and a cat in one masked square and registers their animations under the names from
 * GirlAnimationName. Each character holds three pictures with different eyes; the animations scale
 * or turn it as a whole and switch which picture is active. Build has to fill the skeleton fields
 * first, as the animations are added to them.
 */
using System.Numerics;
using Art.Avatars;
using Orvex;
using SkelmoAnimationsLibrary.Tutorial.Girls;
using static Orvex.Nodes;

namespace Common.Core.Ui.Tutorial.Character;

partial class TutorialCharacterWidget
{
    private const float Size = 480;

    /// <summary>Below the edge, so that a turning body shows no corner.</summary>
    private const float Hidden = 24;
    private const int Blinking = 2;
    private const int Winking = 1;

    protected override Node Build()
    {
        var node = Box(
            Character("fox").As(out _characterOneSkeleton),
            Character("cat").As(out _characterTwoSkeleton)).Size(Size, Size).With<Mask>();
        Idle(_characterOneSkeleton, GirlAnimationName.IdlePoseOne.value);
        Idle(_characterTwoSkeleton, GirlAnimationName.IdlePoseTwo.value);
        Wink(_characterTwoSkeleton, GirlAnimationName.Wink.value);
        return node;
    }

    /// <summary>Its pictures differ by the number of closed eyes.</summary>
    private static Node Character(string animal)
        => Box(Enumerable.Range(0, 3).Select(eyes => Image(new Figure(animal, eyes).ToSprite(Size, Size)).Fill()).ToArray())
            .Pivot(.5f, 0).Fill(0, Hidden, 0, -Hidden).Name(animal);

    /// <summary>Breathes, and blinks once in a while.</summary>
    private static void Idle(CanvasSkeleton skeleton, string name)
    {
        // At 1.8 s the body is 2 % taller and turned by -1.5 degrees; at 3.6 s both are back at
        // their start, so a repeat doesn't jump.
        const float Seconds = 3.6f;
        skeleton.Add(name, Seconds)
            .Track(value => skeleton.rect.localScale = new Vector3(1, value, 1), (0, 1), (Seconds / 2, 1.02f), (Seconds, 1))
            .Track(value => Turn(skeleton, value), (0, 0), (Seconds / 2, -1.5f), (Seconds, 0))
            .Switch(isClosed => CloseEyes(skeleton, isClosed ? Blinking : 0), 2.4f, 2.52f);
    }

    private static void Wink(CanvasSkeleton skeleton, string name)
    {
        // The body turns to 6 degrees by 0.95 s, just when the eye closes, and holds until 1.5 s,
        // so the eye is open again before it turns back.
        const float Seconds = 2.8f;
        skeleton.Add(name, Seconds)
            .Track(value => Turn(skeleton, value), (0, 0), (.7f, 0), (.95f, 6), (1.5f, 6), (1.8f, 0), (Seconds, 0))
            .Switch(isClosed => CloseEyes(skeleton, isClosed ? Winking : 0), .95f, 1.4f);
    }

    private static void Turn(CanvasSkeleton skeleton, float degrees) => skeleton.rect.localEulerAngles = new Vector3(0, 0, degrees);

    /// <summary>
    /// The count serves as a child index, so this relies on Character adding its pictures in the
    /// order 0, 1, 2: a count of 1 leaves only the second one active.
    /// </summary>
    private static void CloseEyes(CanvasSkeleton skeleton, int count)
    {
        for (var i = 0; i < skeleton.rect.childCount; i++)
            skeleton.rect.GetChild(i).sceneObject.SetActive(i == count);
    }
}
