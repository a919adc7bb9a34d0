using Common.Core.Hud;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Messages;

partial class BilliardSmallMessagesUi
{
    private const float Way = 24;

    protected override Node Build()
    {
        var root = Box(
            HudParts.Notice(Text("", Body).As(out _text)).As(out _panelGo).As(out var panel).As(out _showHideAnimator));
        _showHideAnimator.AddShowing(new Clip("Show", .22f)
            .Track(alpha => panel.alpha = alpha, 0, 1, ease: Ease.Linear)
            .Track(way => panel.rect.anchoredPosition = new(0, -way), Way, 0, ease: Ease.Out));
        return root;
    }
}
