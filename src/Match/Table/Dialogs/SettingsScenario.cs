using System.Collections;
using Common.CancellationToken;
using Common.Core.Common.Ui;
using Common.Core.UI.Settings;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Core.Dialogs;

/// <summary>Keeps the player's choices beyond the match.</summary>
public interface IControlPreferencesController
{
    void SetAimWheelAvailable(bool available);
    void SetLeftHanded(bool leftHanded);
    void SetTableControlSensitivityKey(string key);
}

/// <summary>The settings within a match, and the way out of it.</summary>
/// <param name="forfeit">Asks the player, and cancels the token that it is given if the match is given up.</param>
public sealed class SettingsScenario(IMenuManager menuManager, ISoundManager soundManager, TableComponents components,
    IControlPreferencesController preferences, Func<CancellationToken, IEnumerator> forfeit)
{
    public IEnumerator Process(ICancellationToken cancellationToken) => menuManager.Run<CoreSettingsMenu, CoreSettingsMenu.Context>(
        CreateContext(), menu => LifeCycle(menu, new CancellationToken(cancellationToken)));

    private IEnumerator LifeCycle(CoreSettingsMenu menu, CancellationToken closed)
    {
        soundManager.onMusicMuteChanged += Refresh;
        soundManager.onSoundMuteChanged += Refresh;
        components.aimWheelAvailability.onAimWheelAvailableChangedExternal += Refresh;
        components.leftHanded.onLeftHandedChangedExternal += Refresh;
        components.tableControlSensitivity.onTableControlSensitivityChangedExternal += Refresh;
        yield return new Builder()
            .AddGameOptions(menu.gameOptionsWidget, soundManager, SetLeftHanded, SetTableControlSensitivity, ToggleAimWheelAvailability)
            .AddClosing(menu, closed.CancelRequest)
            .AddAction(menu.forfeitClickRegistrator, () => forfeit(closed))
            .Build().LoopProcess(closed);
        soundManager.onMusicMuteChanged -= Refresh;
        soundManager.onSoundMuteChanged -= Refresh;
        components.aimWheelAvailability.onAimWheelAvailableChangedExternal -= Refresh;
        components.leftHanded.onLeftHandedChangedExternal -= Refresh;
        components.tableControlSensitivity.onTableControlSensitivityChangedExternal -= Refresh;

        void Refresh() => menu.Prepare(CreateContext());
    }

    private CoreSettingsMenu.Context CreateContext() => new()
    {
        gameOptionsWidgetContext = new GameOptionsWidget.Context
        {
            musicOn = !soundManager.musicMuted,
            soundOn = !soundManager.soundMuted,
            aimWheelOn = components.aimWheelAvailability.isAvailable,
            tableControlSensitivityIndex = components.tableControlSensitivity.tableControlSensitivityIndex,
            leftHanded = components.leftHanded.isLeftHanded,
        },
    };

    private void SetLeftHanded(bool leftHanded)
    {
        components.leftHanded.SetByCore(leftHanded);
        preferences.SetLeftHanded(leftHanded);
    }

    private void SetTableControlSensitivity(int index)
    {
        var key = components.tableControlSensitivity.availableTableControlSensitivityKeys[index];
        components.tableControlSensitivity.SetTableControlSensitivityByCore(key);
        preferences.SetTableControlSensitivityKey(key);
    }

    private void ToggleAimWheelAvailability()
    {
        var isAvailable = !components.aimWheelAvailability.isAvailable;
        components.aimWheelAvailability.SetByCore(isAvailable);
        preferences.SetAimWheelAvailable(isAvailable);
    }
}
