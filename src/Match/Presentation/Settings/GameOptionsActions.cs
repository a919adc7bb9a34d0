using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.SoundManager;

namespace Common.Core.UI.Settings;

public static class GameOptionsActions
{
    public static Builder AddGameOptions(
        this Builder clicks, GameOptionsWidget options, ISoundManager soundManager, Action<bool> setLeftHanded, Action<int> setSensitivity, Action toggleAimWheel)
    {
        var (hands, sensitivity) = (options.leftHandedOptionWidget, options.tableControlSensitivityOptionWidget);
        return clicks
            .AddAction(options.musicOptionWidget.switchClickRegistrator, () => soundManager.SetMusicMuted(!soundManager.musicMuted))
            .AddAction(options.soundOptionWidget.switchClickRegistrator, () => soundManager.SetSoundMuted(!soundManager.soundMuted))
            .AddAction(hands.firstOptionClickRegistrator, () => setLeftHanded(false))
            .AddAction(hands.secondOptionClickRegistrator, () => setLeftHanded(true))
            .AddAction(sensitivity.firstOptionClickRegistrator, () => setSensitivity(0))
            .AddAction(sensitivity.secondOptionClickRegistrator, () => setSensitivity(1))
            .AddAction(sensitivity.thirdOptionClickRegistrator, () => setSensitivity(2))
            .AddAction(options.aimWheelOptionWidget.switchClickRegistrator, toggleAimWheel);
    }
}
