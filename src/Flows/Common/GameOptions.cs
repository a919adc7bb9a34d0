/*
 * Shows the player's sound and control settings in the options widget and sends its clicks back to
 * the sound manager and the match preferences.
 */
using Client.DataModels.ClientPrefs;
using Common.Core.UI.Settings;
using Common.Scenarios.SingleActionExecutor;
using QuarnMobile.SoundManager;

namespace Client.Scenarios;

/// <summary>The switches of sound and controls, where they change the player's preferences alone.</summary>
internal sealed class GameOptions(LobbyMainFlowScenariosContext lobby)
{
    private readonly ISoundManager _soundManager = lobby.globalContext.soundManager;
    private readonly MatchControlPreferences _preferences = lobby.scenariosContext.matchControlPreferences;

    /// <summary>
    /// The manager stores mutes and the widget shows switches, so both sound flags are inverted:
    /// musicMuted true gives musicOn false.
    /// </summary>
    public GameOptionsWidget.Context CreateContext() => new()
    {
        musicOn = !_soundManager.musicMuted,
        soundOn = !_soundManager.soundMuted,
        aimWheelOn = _preferences.aimWheelAvailable,
        tableControlSensitivityIndex = _preferences.tableControlSensitivityIndex,
        leftHanded = _preferences.leftHanded,
    };

    /// <summary>
    /// The widget's index is looked up in availableTableControlSensitivityKeys, so it must lie
    /// within that list. The aim wheel handler reads the flag at the click and sets its opposite.
    /// </summary>
    public Builder AddTo(Builder clicks, GameOptionsWidget widget) => clicks.AddGameOptions(
        widget, _soundManager, _preferences.SetLeftHanded,
        index => _preferences.SetTableControlSensitivityKey(_preferences.availableTableControlSensitivityKeys[index]),
        () => _preferences.SetAimWheelAvailable(!_preferences.aimWheelAvailable));
}
