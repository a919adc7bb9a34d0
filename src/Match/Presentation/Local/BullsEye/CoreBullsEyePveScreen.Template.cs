using Art.Theme;
using Client.Core.Cues;
using Common.Core.Hud;
using Orvex;
using static Common.Core.Hud.HudParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.BullsEye;

partial class CoreBullsEyePveScreen
{
    private const float TableEdge = 784;
    private const float StripMiddle = 74;

    protected override Node BuildAround() => Group(
        New(out _logoWidget).Anchor(.5f, 1, .5f, 1).Pivot(0, .5f).Style(logo => logo.rect.anchoredPosition = new(-TableEdge, -StripMiddle)),
        New(out _rewardsWidget).Anchor(.5f, 1, .5f, 1).Pivot(1, .5f).Style(rewards => rewards.rect.anchoredPosition = new(TableEdge, -StripMiddle)),
        ShortCue(New(out CueInfoHudUi cue)).On(new MatchWell(Corner.Row)).At(Anchor.TopLeft, 46, -888).With<CoreBullsEyeCueInfoHudAdapter>(adapter => adapter.SetUp(cue)),
        Box().Fill().Name("Lock").With<TouchArea>().As(out _lockedGo),
        Confetti(out _confetti).At(Anchor.Center, 0, 600),
        New(static () => new MessageView(MessageLook.Success), out _winContent).Anchor(.5f, TableMiddle, .5f, TableMiddle),
        New(static () => new MessageView(MessageLook.Foul), out _looseContent).Anchor(.5f, TableMiddle, .5f, TableMiddle));
}
