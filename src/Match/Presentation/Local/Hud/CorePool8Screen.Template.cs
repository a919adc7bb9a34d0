using Art.Table.Hud;
using Client.Core.Boosters;
using Client.Core.Controls;
using Client.Core.Cues;
using Client.Core.Menus;
using Client.Core.Messages;
using Client.Core.Tutorials;
using Common.Core.Pool8Match.Ui;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using static Common.Core.Hud.HudParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Hud;

partial class CorePool8Screen
{
    private const float ShowingTime = .3f;

    protected override Node Build() =>
        Box(
            Box().Fill().Name("Table").With<TouchArea>().With<ControlTableUi>(),
            New(() => new ControlHandlersUi(
                New(static () => new ForceControlFrameEffectsAdapter(false), out ForceControlFrameEffectsAdapter _)), out ControlHandlersUi _),
            New(out ControlBlockerUi _),
            AroundTable(
                BuildPlayers(),
                Button(MatchButton.menu, 72).At(Anchor.TopLeft, 52, -38).As(out _settingsClickRegistrator),
                CueButton(New(out CueInfoHudUi cue), out var emptyCueMark).At(Anchor.TopLeft, 46, -888)
                    .With<PlayerCueInfoHudAdapter>(adapter => adapter.SetUp(cue)).With<OpenCueWidget>(widget => widget.SetUp(emptyCueMark))
                    .As(out _openCueClickRegistrator),
                SpinButton().At(Anchor.TopRight, -36, -878).With<HitPositionButton>().As(out _hitPositionClickRegistrator),
                New(out OpponentCueControlHudUi _).At(Anchor.TopRight, -66, -176),
                New(out ReactionsDeckWidget _).At(Anchor.TopRight, -52, -38),
                New(out CorePool8TutorialHints _),
                New(out BilliardCoreMessagesUi _).Anchor(.5f, TableMiddle, .5f, TableMiddle),
                New(out BilliardSmallMessagesUi _).At(Anchor.Top, 0, -SmallMessageTop))
            .As(out var around))
        .Fill().With<Menu>(menu =>
        {
            menu.drawStashed = true;
            menu.animationController = menu.GetOrAdd<PingPongAnimationController>();
            menu.animationController.Clip(ShowingTime).Track(alpha => around.alpha = alpha, 0, 1, ease: Ease.Linear);
            menu.backButtonOverrideAction = () => ShowDialog(SettingsDialog);
        }).With<CallingPocketTutorials>();
}
