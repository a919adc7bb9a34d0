using Common.Core.Hud;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Common.Ui;

partial class SmallMessageWidget
{
    private const float Way = 24;

    protected override Node Build()
    {
        var panel = Box(isPrompt ? HudParts.Prompt(textKey) : HudParts.Notice(Text(textKey, Body))).Alpha(0);
        _showClip = new Clip("Show", .26f)
            .Track(value => panel.alpha = value, 0, 1, ease: Ease.Linear)
            .Track(value => panel.rect.anchoredPosition = new(0, value), -Way, 0, ease: Ease.Out);
        _hideClip = new Clip("Hide", .22f)
            .Track(value => panel.alpha = value, 1, 0, ease: Ease.Linear)
            .Track(value => panel.rect.anchoredPosition = new(0, value), 0, -Way);
        return Box(panel).With<ClipPlayer>(player =>
        {
            player.Add(_showClip);
            player.Add(_hideClip);
        }).As(out _animationController);
    }
}
