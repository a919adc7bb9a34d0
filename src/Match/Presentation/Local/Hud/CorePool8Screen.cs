using Client.Core.Forfeits;
using Client.Core.Menus;
using Common.Ui.Buttons;
using Orvex;

namespace Client.Core.Hud;

/// <summary>All that stands around the table in an eight-ball match.</summary>
[Original("Prefabs/Menus/Screens/CorePool8Screen")]
public sealed partial class CorePool8Screen : KelvoBehavior
{
    private const string SettingsDialog = "CoreSettingsDialog";
    private const string CueChargeDialog = "Pool8CoreCueChargeDialog";
    private const string HitPositionDialog = "Pool8CoreHitPositionDialog";

    private Billiard _billiard = null!;
    private UiInputClickRegistrator _settingsClickRegistrator;
    private UiInputClickRegistrator _openCueClickRegistrator;
    private UiInputClickRegistrator _hitPositionClickRegistrator;
    private UiInputClickRegistrator _chargeEmptyDialogClickRegistrator;
    private bool _isMatchOver;

    protected override void OnStarted()
    {
        _billiard = Billiard.instance;
        GetOrAdd<CloseGuard>().ask = AskToGiveUp;
    }

    protected override void OnUpdate()
    {
        if (_settingsClickRegistrator.isClicked)
            ShowDialog(SettingsDialog);
        else if (_chargeEmptyDialogClickRegistrator.isClicked || _openCueClickRegistrator.isClicked)
            ShowDialog(CueChargeDialog);
        else if (_hitPositionClickRegistrator.isClicked && _billiard.isControlEnabled)
            ShowDialog(HitPositionDialog);
        else
            // a click in the opponent's turn would open the dialog in the player's next one
            _hitPositionClickRegistrator.ResetClicked();

        if (!_isMatchOver && Billiard8Pool.instance.matchResult != null)
        {
            _isMatchOver = true;
            HideDialogs();
        }
    }

    /// <summary>For a player who closes the window.</summary>
    private static bool AskToGiveUp()
    {
        var menuManager = CoreMenuMangerStaticContainer.instance!;
        if (Billiard8Pool.instance.matchResult != null || menuManager.IsDialogActive(ForfeitParts.dialogName))
            return false;
        menuManager.HidePanels();
        menuManager.ShowDialog(ForfeitParts.dialogName);
        return true;
    }

    /// <summary>Nothing lies over the end of a match.</summary>
    private static void HideDialogs()
    {
        if (CoreMenuMangerStaticContainer.instance is not { } menuManager)
            return;
        menuManager.HidePanels();
        menuManager.ShowScreen(menuManager.activeScreenName);
    }

    private void ShowDialog(string name)
    {
        CoreMenuMangerStaticContainer.instance?.ShowDialog(name);
        _settingsClickRegistrator.ResetClicked();
        _openCueClickRegistrator.ResetClicked();
        _hitPositionClickRegistrator.ResetClicked();
        _chargeEmptyDialogClickRegistrator.ResetClicked();
    }
}
