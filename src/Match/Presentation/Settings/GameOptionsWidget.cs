using Art.Theme;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.UI.Settings;

/// <summary>All that a player can set about playing and hearing.</summary>
public sealed class GameOptionsWidget : KelvoBehavior
{
    private SwitchOptionWidget _musicOptionWidget;
    private SwitchOptionWidget _soundOptionWidget;
    private SwitchOptionWidget _aimWheelOptionWidget;
    private ThreeToggleOptionWidget _tableControlSensitivityOptionWidget;
    private TwoToggleOptionWidget _leftHandedOptionWidget;

    public SwitchOptionWidget musicOptionWidget => _musicOptionWidget;
    public SwitchOptionWidget soundOptionWidget => _soundOptionWidget;
    public SwitchOptionWidget aimWheelOptionWidget => _aimWheelOptionWidget;
    public ThreeToggleOptionWidget tableControlSensitivityOptionWidget => _tableControlSensitivityOptionWidget;
    public TwoToggleOptionWidget leftHandedOptionWidget => _leftHandedOptionWidget;

    public void Prepare(Context context)
    {
        _musicOptionWidget.SetOn(context.musicOn);
        _soundOptionWidget.SetOn(context.soundOn);
        _aimWheelOptionWidget.SetOn(context.aimWheelOn);
        _tableControlSensitivityOptionWidget.SetToggleOptionIndex(context.tableControlSensitivityIndex);
        _leftHandedOptionWidget.SetToggleOptionIndex(context.leftHanded ? 1 : 0);
    }

    protected override Node Build() => Column(
            New(() => new SwitchOptionWidget("MusicOption") { icon = "music" }, out _musicOptionWidget),
            New(() => new SwitchOptionWidget("SoundsOption") { icon = "speaker" }, out _soundOptionWidget),
            New(() => new SwitchOptionWidget("AimWheel") { icon = "aim wheel" }, out _aimWheelOptionWidget),
            New(() => new ThreeToggleOptionWidget(
                "TableControlSensitivity", "TableControlSensitivitySlow", "TableControlSensitivityNormal", "TableControlSensitivityFast") { icon = "buff aim" },
                out _tableControlSensitivityOptionWidget),
            New(() => new TwoToggleOptionWidget("Handedness", "RightHanded", "LeftHanded") { icon = "glove leather" }, out _leftHandedOptionWidget))
        .Stretch().Spacing(Space.Small);

    public record Context
    {
        public bool musicOn;
        public bool soundOn;
        public bool aimWheelOn;

        /// <summary>0 for slow, 1 for normal, 2 for fast.</summary>
        public int tableControlSensitivityIndex;
        public bool leftHanded;
    }
}
