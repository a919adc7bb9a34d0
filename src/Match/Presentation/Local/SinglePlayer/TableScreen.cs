using Art.Table.Hud;
using Client.Core.Controls;
using Client.Core.Hud;
using Client.Core.Menus;
using Common.Ui.Buttons;
using Orvex;
using static Common.Core.Hud.HudParts;
using static Orvex.Nodes;

namespace Client.Core.SinglePlayer;

/// <summary>The table and its controls for someone who plays alone.</summary>
public abstract class TableScreen : KelvoBehavior
{
    private const string HitPositionDialog = "CoreHitPositionDialog";

    private UiInputClickRegistrator _hitPositionClickRegistrator;
    private ControlHandlersUi _controlHandlers;

    public bool IsBilliardControllerInControllingState() =>
        Billiard.instance is { isControlEnabled: true };

    public void SetAimWheelAvailableDirty() => _controlHandlers.SetAimWheelAvailableDirty();

    public void SetLeftHandedDirty() => _controlHandlers.SetLeftHandedDirty();

    public void ResetClickRegistrators() => _hitPositionClickRegistrator.ResetClicked();

    /// <summary>Done by a button and the back key, where there are settings.</summary>
    protected virtual Action? showSettings => null;

    /// <summary>What else stands around the table.</summary>
    protected virtual Node? BuildAround() => null;

    protected override Node Build() =>
        Box(
            Box().Fill().Name("Table").With<TouchArea>().With<ControlTableUi>(),
            New(static () => new ControlHandlersUi(null), out _controlHandlers),
            New(out ControlBlockerUi _),
            AroundTable(
                SpinButton().At(Anchor.TopRight, -36, -878).With<HitPositionButton>().As(out _hitPositionClickRegistrator),
                showSettings == null ? null : Button(MatchButton.menu, 72).At(Anchor.TopLeft, 52, -38).Style(BilliardUi.Does(showSettings)),
                BuildAround()))
        .Fill().With<Menu>(menu =>
        {
            menu.drawStashed = true;
            menu.backButtonOverrideAction = showSettings ?? Menu.IgnoreBackButton;
        });

    protected override void OnUpdate()
    {
        if (!_hitPositionClickRegistrator.isClicked)
            return;
        // a tap during a shot would open the dialog long after it
        if (IsBilliardControllerInControllingState())
            CoreMenuMangerStaticContainer.instance?.ShowDialog(HitPositionDialog);
        ResetClickRegistrators();
    }
}
