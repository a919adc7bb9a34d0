/*
 * Builds the table, its controls and the buttons around it, and keeps the controls in step with
 * Billiard's settings. Changes in the aim wheel's availability or the leading hand only raise a
 * flag, and OnUpdate reads the present values and applies them. OnUpdate also handles taps on the
 * hit position button, which wait in its click registrator until then. Subclasses add their own
 * nodes and may supply a settings action.
 */
using Art.Table.Hud;
using Client.Core.Controls;
using Client.Core.Hud;
using Client.Core.Menus;
using Common.Core.Components.ControlState;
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
    /// <summary>
    /// Both flags start raised so that the first OnUpdate applies the settings without waiting for
    /// a change.
    /// </summary>
    private bool _aimWheelAvailableDirty = true;
    private bool _leftHandedDirty = true;

    /// <summary>
    /// Without a Billiard the pattern doesn't match, and the answer is false instead of an
    /// exception.
    /// </summary>
    public bool IsBilliardControllerInControllingState() =>
        Billiard.instance is { inputLockerModel.enableHandlers: true, controlStateModel.state: State.Controlling };

    public void SetAimWheelAvailable(bool available)
    {
        foreach (var part in _controlHandlers.aimWheelControls)
            part.SetActive(available);
    }

    public void SetLeftHanded(bool isLeftHanded) => _controlHandlers.SetLeftHanded(isLeftHanded);

    /// <summary>Looks it up again in the next frame.</summary>
    public void SetAimWheelAvailableDirty() => _aimWheelAvailableDirty = true;

    /// <summary>Looks it up again in the next frame.</summary>
    public void SetLeftHandedDirty() => _leftHandedDirty = true;

    public void ResetClickRegistrators() => _hitPositionClickRegistrator.ResetClicked();

    /// <summary>Done by a button and the back key, where there are settings.</summary>
    protected virtual Action? showSettings => null;

    /// <summary>What else stands around the table.</summary>
    protected virtual Node? BuildAround() => null;

    /// <summary>
    /// Reads showSettings while building, so a subclass must have it ready by then. Null leaves out
    /// the menu button and gives the back key no override.
    /// </summary>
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
            menu.backButtonOverrideAction = showSettings;
        });

    protected override void OnStarted()
    {
        // These handlers just set flags, so several changes between two updates are applied once,
        // with the latest value.
        Billiard.instance.aimWheelAvailabilityEvents.onAimWheelAvailableChangedExternal += SetAimWheelAvailableDirty;
        Billiard.instance.leftHandedEvents.onLeftHandedChangedExternal += SetLeftHandedDirty;
    }

    protected override void OnUpdate()
    {
        if (_hitPositionClickRegistrator.isClicked)
        {
            // a tap during a shot would open the dialog long after it
            if (IsBilliardControllerInControllingState())
                CoreMenuMangerStaticContainer.instance?.ShowDialog(HitPositionDialog);
            // Stands outside the check so that a refused tap is used up too.
            ResetClickRegistrators();
        }
        if (_aimWheelAvailableDirty)
            SetAimWheelAvailable(Billiard.instance.aimWheelAvailabilityModel.isAvailable);
        if (_leftHandedDirty)
            SetLeftHanded(Billiard.instance.leftHandedModel.isLeftHanded);
        // Lowered only after both were looked at; otherwise the controls would be set again in
        // every frame.
        _aimWheelAvailableDirty = _leftHandedDirty = false;
    }

    protected override void OnDestroyed()
    {
        // When Billiard has gone first, there is nothing left to unsubscribe from.
        if (Billiard.instance == null)
            return;
        Billiard.instance.aimWheelAvailabilityEvents.onAimWheelAvailableChangedExternal -= SetAimWheelAvailableDirty;
        Billiard.instance.leftHandedEvents.onLeftHandedChangedExternal -= SetLeftHandedDirty;
    }
}
