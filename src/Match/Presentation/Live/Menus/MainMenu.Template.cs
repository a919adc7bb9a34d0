using Art.Table.Hud;
using Common.Core.Common.Ui.Utilities;
using Common.Core.Ui.ControlHandlers;
using Common.Core.Visualizers.Effects;
using Orvex;
using Ui.Templates;
using static Common.Core.Hud.HudParts;
using static Orvex.Nodes;

namespace Common.Core.Pool8.UI;

[Original("Prefabs/Menus/Pool8/MainMenu")]
partial class MainMenu
{
    protected override Node Build()
    {
        var root = Parts.Overlay(
            New(out _controlTableWidget),
            New(() => new ControlHandlersWidget(
                New(out _controlForceWidget).Add(New(out _playerForceControlBoosterFrameWidget)), New(out _controlAngleWidget)), out _controlHandlersWidget),
            New(out _controlLockerWidget),
            AroundTable(
                New(static () => new ParticipantWidget(false), out _participantWidget).At(Anchor.Top, -PlateMiddle, -PlatesTop),
                New(static () => new ParticipantWidget(true), out _opponentParticipantWidget).At(Anchor.Top, PlateMiddle, -PlatesTop),
                New(out _headerWidget).Anchor(.5f, 1, .5f, 1).Style(header => header.rect.anchoredPosition = new(0, -HeaderMiddle)),
                Button(MatchButton.menu, 72).Style(Parts.LeadsBack).At(Anchor.TopLeft, 52, -38).As(out _settingsClickRegistrator),
                New(out _openDeckWidget).At(Anchor.TopLeft, 46, -888),
                New(out _spinButtonHandler).At(Anchor.TopRight, -36, -878),
                SlidingIn(New(out _opponentCueForceWidget).Add(New(out _opponentForceControlBoosterFrameWidget)), out _opponentControlsAnimationController)
                    .At(Anchor.TopRight, -66, -176),
                New(out _messagesWidget).Fill(),
                New(static () => new ReactionShowerWidget(false), out _playerReactionsShowerWidget).At(Anchor.Top, -BubblesEdge, -BubblesTop).Pivot(0, 1),
                New(static () => new ReactionShowerWidget(true), out _opponentReactionsShowerWidget).At(Anchor.Top, BubblesEdge, -BubblesTop).Pivot(1, 1),
                New(out _tutorialHints).Fill(),
                New(out _reactionsDeckWidget).At(Anchor.TopRight, -52, -38)),
            New(out _forceBuffImpactWidget).Style(Parts.ClickThrough).As(out LockableWidget forceBuffLock),
            New(out _playerCoreParametersBuffsImpactCollectionWidget),
            New(out _opponentCoreParametersBuffsImpactCollectionWidget),
            New(static () => new BilliardEffects(MatchEffects.CreateWordEffects()), out _pocketUiEffects));

        _controlForceWidget.SetUp(_controlHandlersWidget.forceDrag, _controlHandlersWidget.forcePointer);
        _controlAngleWidget.SetUp(_controlHandlersWidget.angleDrag);
        Parts.Clickable(new(_messagesWidget.cueOutOfChargeMessageWidget.sceneObject)).As(out _chargeEmptyDialogClickRegistrator);
        _firstMatchInactiveContent = [_settingsClickRegistrator.sceneObject, _openDeckWidget.sceneObject, _reactionsDeckWidget.sceneObject];
        _firstMatchIdleContent = [.. ((Component[])[_participantWidget, _opponentParticipantWidget, _spinButtonHandler]).Select(widget => widget.GetOrAdd<CanvasGroup>())];
        _opponentTurnLockedWidgets = [forceBuffLock];
        return root;
    }
}
