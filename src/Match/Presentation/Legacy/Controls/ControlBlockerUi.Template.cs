/*
 * Lays out a filling layer that holds a small time notice, transparent at first. The clip lasts .9
 * seconds: it fades the notice in, holds it and fades it out, and meanwhile swings its pivot from
 * side to side so that it seems to shake.
 */
using Art.Theme;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Controls;

partial class ControlBlockerUi
{
    private const float NoticeSize = 84;

    protected override Node Build() =>
        Box(
            Box(
                Row(Icon("time", 44)).On(new MatchBody()).Size(NoticeSize, NoticeSize).Alpha(0).As(out var notice)
                    .As(out _animation).As(out _restrictedView))
            .Fill(NoticeSize / 2).As(out _restricted))
        .Fill().As(out _raycastBlock)
        .Style(_ => _animation.Clip(.9f)
            .Track(alpha => notice.alpha = alpha, (0, 0), (.1f, 1), (.65f, 1), (.9f, 0))
            .Track(x => notice.rect.pivot = new(.5f + x, .5f), (0, 0), (.06f, .1f), (.14f, -.1f), (.22f, .05f), (.3f, 0)));
}
