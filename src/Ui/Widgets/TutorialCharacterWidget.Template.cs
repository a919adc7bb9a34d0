/*
 * Builds the two figures of the widget in a masked square and gives them their animations. It
 * fills the skeleton fields that ShowCharacter switches between.
 */
using Orvex;
using SkelmoAnimationsLibrary.Tutorial.Girls;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Ui.Tutorial.Character;

partial class TutorialCharacterWidget
{
    public const float Size = 480;
    private const float WinkSeconds = 2.8f;

    /// <summary>Below the edge, so that a turning body shows no corner.</summary>
    private const float Hidden = 24;

    protected override Node Build()
    {
        // The mask cuts off what Hidden pushes below the square.
        var node = Box(
            Figures.Figure("fox", Size).Fill(0, Hidden, 0, -Hidden).As(out _characterOneSkeleton),
            Figures.Figure("cat", Size).Fill(0, Hidden, 0, -Hidden).As(out _characterTwoSkeleton)).Size(Size, Size).With<Mask>();
        // Names added here must cover those that ShowCharacter plays on the same skeleton: one for
        // the first figure, two for the second.
        _characterOneSkeleton.Add(GirlAnimationName.IdlePoseOne.value, Figures.BreathSeconds).Breathe(_characterOneSkeleton.rect);
        _characterTwoSkeleton.Add(GirlAnimationName.IdlePoseTwo.value, Figures.BreathSeconds).Breathe(_characterTwoSkeleton.rect);
        _characterTwoSkeleton.Add(GirlAnimationName.Wink.value, WinkSeconds).Wink(_characterTwoSkeleton.rect, .95f);
        return node;
    }
}
