namespace Common.Core.Configuration;

public class BullsEyePveConfig
{
    public string sceneName { get; init; } = null!;

    /// <summary>By the player's current table.</summary>
    public BullsEyeTableConfig[] bullsEyeTableConfigs { get; init; } = [];
    public string tableVisualizationTemplatePath { get; init; } = null!;
}
