using Client.Core.Forfeits;
using Common.Core.UI.Settings;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.SoundManager;
using static Client.Core.Menus.DialogParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Dialogs;

/// <summary>The settings within a match, and the way out of it.</summary>
[Original("Prefabs/Menus/Dialogs/CoreSettingsDialog")]
public class CoreSettingsDialog : KelvoBehavior
{
    private const float Width = 1000;

    private Billiard _billiard = null!;
    private GameOptionsWidget _gameOptionsWidget;
    private (IClickRegistrator click, Action apply)[] _choices = [];

    protected override Node Build() => MatchDialog("SettingsTitle", Width,
        New(out _gameOptionsWidget).Flex(),
        BuildWaysOut());

    protected virtual Node BuildWaysOut() => Buttons(Button(Quiet, "LeaveTable").With<ForfeitClickRegistrator>());

    protected override void OnCreated() => _billiard = Billiard.instance;

    protected override void OnEnabled() => Refresh();

    protected override void OnStarted()
    {
        var sensitivity = _gameOptionsWidget.tableControlSensitivityOptionWidget;
        var leftHanded = _gameOptionsWidget.leftHandedOptionWidget;
        _choices =
        [
            (_gameOptionsWidget.musicOptionWidget.switchClickRegistrator, static () =>
                SoundManagerStaticContainer.instance?.SetMusicMuted(!SoundManagerStaticContainer.instance.musicMuted)),
            (_gameOptionsWidget.soundOptionWidget.switchClickRegistrator, static () =>
                SoundManagerStaticContainer.instance?.SetSoundMuted(!SoundManagerStaticContainer.instance.soundMuted)),
            (_gameOptionsWidget.aimWheelOptionWidget.switchClickRegistrator, () =>
                _billiard.aimWheelAvailabilityController.SetByCore(!_billiard.aimWheelAvailabilityModel.isAvailable)),
            (sensitivity.firstOptionClickRegistrator, () => SetSensitivity(0)),
            (sensitivity.secondOptionClickRegistrator, () => SetSensitivity(1)),
            (sensitivity.thirdOptionClickRegistrator, () => SetSensitivity(2)),
            (leftHanded.firstOptionClickRegistrator, () => _billiard.leftHandedController.SetByCore(false)),
            (leftHanded.secondOptionClickRegistrator, () => _billiard.leftHandedController.SetByCore(true)),
        ];
    }

    protected override void OnUpdate()
    {
        foreach (var (click, apply) in _choices)
        {
            if (!click.isClicked)
                continue;
            click.ResetClicked();
            apply();
            Refresh();
        }
    }

    private void SetSensitivity(int index) => _billiard.tableControlSensitivityController.SetTableControlSensitivityByCore(
        _billiard.tableControlSensitivityModel.availableTableControlSensitivityKeys[index]);

    private void Refresh() => _gameOptionsWidget.Prepare(new GameOptionsWidget.Context
    {
        musicOn = SoundManagerStaticContainer.instance is { musicMuted: false },
        soundOn = SoundManagerStaticContainer.instance is { soundMuted: false },
        aimWheelOn = _billiard.aimWheelAvailabilityModel.isAvailable,
        tableControlSensitivityIndex = Math.Max(0, _billiard.tableControlSensitivityModel.tableControlSensitivityIndex),
        leftHanded = _billiard.leftHandedModel.isLeftHanded,
    });
}
