/*
 * Places the six tutorial hints, five at fixed spots along the top and one for the cue ball, and
 * hands each to the field that Show picks from.
 */
using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Tutorials;

partial class CorePool8TutorialHints
{
    private const float BelowPlates = 142;
    private const float AboveBall = 74;

    /// <summary>
    /// The ball hint sits in a box of its own. Show moves the box onto the ball, and the hint
    /// inside keeps its distance of 74 above it.
    /// </summary>
    protected override Node Build() =>
        Box(
            Hint("HintMenuButton", .1f).At(Anchor.TopLeft, 40, 20 - BelowPlates).As(out _menuButtonHint),
            Hint("HintTargetBalls").At(Anchor.Top, -500, -BelowPlates).As(out _groupSelectedHint),
            Hint("HintPrize").At(Anchor.Top, 0, -BelowPlates).As(out _prizeHint),
            Hint("HintTimer", .8f).At(Anchor.TopRight, -180, -BelowPlates).As(out _timerHint),
            Hint("HintProfile", .8f).At(Anchor.TopRight, -180, -BelowPlates).As(out _profileHint),
            Box(Hint("HintBallInHand", .5f, false).Anchor(.5f, .5f, .5f, .5f).Pivot(.5f, 0)
                .Style(hint => hint.rect.anchoredPosition = new(0, AboveBall))).As(out _ballInHandHint))
        .Fill();

    /// <summary>
    /// The surface ignores raycasts so that a hint doesn't take touches meant for the game.
    /// </summary>
    private static Node Hint(string key, float pointer = .5f, bool isBelow = true) =>
        Row(Text(key, Strong)).On(new ToolTip(pointer, isBelow), true).Padding(Space.Cards, Space.Snug).Fit().With<Popping>()
            .With<Surface>(paper => paper.raycastTarget = false);
}
