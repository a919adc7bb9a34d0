namespace Common.Matchmaking.Configs.AiConfig;

/// <summary>The bots that matchmaking can choose from.</summary>
public class AiPresetsConfig
{
    public Preset[] presets = [];
    public AiConfig dummyAiConfig = null!;
    public int dummyAiThresholdValue;
    public int secondMatchForfeitAttemptsThreshold;

    public AiConfig GetAiConfig(string presetKey) => presets.First(preset => preset.presetKey == presetKey).aiConfig;

    public class Preset
    {
        public string presetKey = null!;
        public AiConfig aiConfig = null!;
    }
}
