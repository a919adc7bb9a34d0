using Art.Table.Hud;
using Art.Theme;
using Common.Core.Hud;
using Common.Core.Ui.ControlHandlers;
using Common.Core.Visualizers.Effects;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pve.UI;

[Original("Prefabs/Menus/Pve/Match/MainMenu")]
partial class MainMenu
{
    /// <summary>Of the strip above the table, which is as wide as the table.</summary>
    internal const float StripHeight = 84;
    private const float StripWidth = 1570;
    private const float StripTop = 32;
    private const float DimmedAlpha = .35f;

    protected override Node Build()
    {
        var root = Overlay(
            New(out _controlTableWidget),
            New(() => new ControlHandlersWidget(New(out _controlForceWidget), New(out _controlAngleWidget)), out _controlHandlersWidget),
            HudParts.AroundTable(
                Box(
                    HudParts.Button(MatchButton.menu, 72).Style(LeadsBack).At(Anchor.TopLeft, 52, -38).As(out _settingsClickRegistrator),
                    RoundButton(OnDark, "edit", 72).At(Anchor.TopRight, -52, -38).As(out _developersClickRegistrator),
                    New(out _openDeckWidget).At(Anchor.TopLeft, 46, -888),
                    New(out _spinButtonHandler).At(Anchor.TopRight, -36, -878)).Fill().As(out var buttons),
                BuildTopPanel(buttons).At(Anchor.Top, 0, -StripTop).Size(StripWidth, StripHeight)),
            Box().As(out _flyStartTransform),
            New(static () => new BilliardEffects(MatchEffects.CreateWordEffects()), out _pocketUiEffects),
            New(out _messagesWidget).Fill());
        _controlForceWidget.SetUp(_controlHandlersWidget.forceDrag, _controlHandlersWidget.forcePointer);
        _controlAngleWidget.SetUp(_controlHandlersWidget.angleDrag);
        Clickable(new(_messagesWidget.cueOutOfChargeMessageWidget.sceneObject)).As(out _chargeEmptyDialogClickRegistrator);
        return root;
    }

    /// <param name="buttons">They don't answer while an obstacle is picked.</param>
    private Node BuildTopPanel(Node buttons)
    {
        var panel = Box(
            Box(
                Row(New(out _leftAttemptsAmountWidget), New(out _likesCounter).As(out _likesClickRegistrator)).Spacing(Space.Cards).Fit().At(Anchor.Left),
                New(out _matchGoalsWidget).At(Anchor.Center),
                New(out _spendableBuffsWidget).At(Anchor.Right)).Fill().As(out var usual),
            Row(Icon("booster remove closed pocket", 72), Text("LevelPickObstacle", Heading), Button(OnDark, "LevelCancel").Style(Closes).As(out _cancelClickRegistrator))
                .Spacing(Space.Cards).Fill().As(out var picking)).As(out _topPanelAnimationController);
        _topPanelAnimationController.Clip(.24f)
            .Switch(usual.sceneObject.SetActive, 0, .12f).Track(alpha => usual.alpha = alpha, 1, 0, 0, .12f)
            .Switch(picking.sceneObject.SetActive, .12f).Track(alpha => picking.alpha = alpha, 0, 1, .12f)
            .Track(alpha => buttons.alpha = alpha, 1, DimmedAlpha);
        return panel;
    }
}
