using Orvex;

namespace Common.Core.Configuration.Assets;

public static class MatchAssets
{
    /// <summary>Makes the match's configurations known under the paths by which they are loaded.</summary>
    public static void Define(Resources resources)
    {
        resources.Define("CoreConfiguration", CoreConfigurationAsset.Create);
        resources.Define("AiPresetsConfig", BotAsset.CreatePresets);
    }
}
