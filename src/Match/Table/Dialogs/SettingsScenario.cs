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
    private readonly IMenuManager _menuManager = menuManager;
    private readonly ISoundManager _soundManager = soundManager;
    private readonly TableComponents _components = components;
    private readonly IControlPreferencesController _preferences = preferences;
    private readonly Func<CancellationToken, IEnumerator> _forfeit = forfeit;

    public IEnumerator Process(ICancellationToken cancellationToken) => _menuManager.Run<CoreSettingsMenu, CoreSettingsMenu.Context>(
        CreateContext(), menu => LifeCycle(menu, new CancellationToken(cancellationToken)));

    private IEnumerator LifeCycle(CoreSettingsMenu menu, CancellationToken closed)
    {
        _soundManager.onMusicMuteChanged += Refresh;
        _soundManager.onSoundMuteChanged += Refresh;
        _components.aimWheelAvailability.onAimWheelAvailableChangedExternal += Refresh;
        _components.leftHanded.onLeftHandedChangedExternal += Refresh;
        _components.tableControlSensitivity.onTableControlSensitivityChangedExternal += Refresh;
        yield return new Builder()
            .AddGameOptions(menu.gameOptionsWidget, _soundManager, SetLeftHanded, SetTableControlSensitivity, ToggleAimWheelAvailability)
            .AddClosing(menu, closed.CancelRequest)
            .AddAction(menu.forfeitClickRegistrator, () => _forfeit(closed))
            .Build().LoopProcess(closed);
        _soundManager.onMusicMuteChanged -= Refresh;
        _soundManager.onSoundMuteChanged -= Refresh;
        _components.aimWheelAvailability.onAimWheelAvailableChangedExternal -= Refresh;
        _components.leftHanded.onLeftHandedChangedExternal -= Refresh;
        _components.tableControlSensitivity.onTableControlSensitivityChangedExternal -= Refresh;

        void Refresh() => menu.Prepare(CreateContext());
    }

    private CoreSettingsMenu.Context CreateContext() => new()
    {
        gameOptionsWidgetContext = new GameOptionsWidget.Context
        {
            musicOn = !_soundManager.musicMuted,
            soundOn = !_soundManager.soundMuted,
            aimWheelOn = _components.aimWheelAvailability.isAvailable,
            tableControlSensitivityIndex = _components.tableControlSensitivity.tableControlSensitivityIndex,
            leftHanded = _components.leftHanded.isLeftHanded,
        },
    };

    private void SetLeftHanded(bool leftHanded)
    {
        _components.leftHanded.SetByCore(leftHanded);
        _preferences.SetLeftHanded(leftHanded);
    }

    private void SetTableControlSensitivity(int index)
    {
        var key = _components.tableControlSensitivity.availableTableControlSensitivityKeys[index];
        _components.tableControlSensitivity.SetTableControlSensitivityByCore(key);
        _preferences.SetTableControlSensitivityKey(key);
    }

    private void ToggleAimWheelAvailability()
    {
        var isAvailable = !_components.aimWheelAvailability.isAvailable;
        _components.aimWheelAvailability.SetByCore(isAvailable);
        _preferences.SetAimWheelAvailable(isAvailable);
    }
}
