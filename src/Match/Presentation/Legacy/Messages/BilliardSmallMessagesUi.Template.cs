/*
 * Builds the small message as a centred, rounded panel that is as wide as its text, and fills
 * _text, _panelGo and _showHideAnimator.
 */
using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Messages;

partial class BilliardSmallMessagesUi
{
    private const float Height = 44;
    private const float Way = 24;

    protected override Node Build()
    {
        var root = Box(
            Row(Text("", TextStyle.body).As(out _text)).On(new MatchWell(Height / 2)).Padding(28, 0).Fit(true, false).At(Anchor.Center)
                .Height(Height).As(out _panelGo).As(out var panel).As(out _showHideAnimator));
        // Over .22 s the panel fades in while its vertical offset runs from -24 to 0.
        _showHideAnimator.AddShowing(new Clip("Show", .22f)
            .Track(alpha => panel.alpha = alpha, 0, 1, ease: Ease.Linear)
            .Track(way => panel.rect.anchoredPosition = new(0, -way), Way, 0, ease: Ease.Out));
        return root;
    }
}
