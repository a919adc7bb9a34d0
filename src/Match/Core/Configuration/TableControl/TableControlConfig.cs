namespace Common.Core.Configuration.TableControl;

/// <summary>The sensitivities that the player can choose from for turning the cue by dragging on the table.</summary>
public class TableControlConfig
{
    public const string DefaultPresetKey = "normal";

    public TableControlAimAnglePreset[] tableControlAimAngleConfigs = [];

    public TableControlAimAnglePreset? GetTableControlAimAngleConfigPreset(string presetKey) =>
        Array.Find(tableControlAimAngleConfigs, preset => preset.presetKey == presetKey);

    public class TableControlAimAnglePreset
    {
        public string presetKey = null!;
        public TableControlAimAngleConfig tableControlAimAngleConfig = null!;
        public string presetLocalizationKey = null!;
    }
}
