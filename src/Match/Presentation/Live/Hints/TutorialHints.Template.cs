using Orvex;
using static Common.Core.Hud.HudParts;
using static Orvex.Nodes;

namespace Common.Core.Pool8.UI;

partial class TutorialHints
{
    private const float BelowPlates = 142;
    private const float BesidePocket = 56;
    private const float AboveBall = 74;

    // the match explains plates while the opponent plays
    protected override Node Build() => Box(
            Hint("HintMenuButton", .1f).At(Anchor.TopLeft, 40, 20 - BelowPlates).As(out _menuButtonHint),
            Hint("HintSolids").At(Anchor.Top, -500, -BelowPlates).As(out _solidGroupSelectedHint),
            Hint("HintStripes").At(Anchor.Top, -500, -BelowPlates).As(out _stripesGroupSelectedHint),
            Hint("HintPrize", 0).At(Anchor.Top, BesidePocket, -BelowPlates).Pivot(0, 1).As(out _prizeHint),
            Hint("HintTimer", .8f).At(Anchor.TopRight, -180, -BelowPlates).As(out _timerHint),
            Hint("HintProfile", .8f).At(Anchor.TopRight, -180, -BelowPlates).As(out _profileHint),
            AtBall("HintBallInHand").As(out _ballInHandHint),
            AtBall("HintHitBall").As(out _ballHitHint))
        .Fill();

    private static Node AtBall(string key) => Box(Hint(key, isBelow: false).Anchor(.5f, .5f, .5f, .5f).Pivot(.5f, 0)
        .Style(hint => hint.rect.anchoredPosition = new(0, AboveBall)));
}
