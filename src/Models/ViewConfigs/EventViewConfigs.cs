using Art.Events;
using Art.Icons;
using Client.Ui.VipBrawl;
using Orvex;
using SkiaSharp;

namespace Client.ViewConfigs
{
    /// <summary>The themes that win streaks take in turn.</summary>
    public sealed class WinStreaksConfig
    {
        private readonly EventLook[] _winStreaksViewsMap = [EventLook.ember, EventLook.frost];

        public EventLook GetViewConfig(string winStreakKey) => _winStreaksViewsMap.First(look => look.key == winStreakKey);

        public EventLook GetDefaultWinStreakView() => _winStreaksViewsMap[0];
    }
}

namespace Client.ViewConfigs.VipBrawl
{
    public sealed class Config
    {
        /// <summary>By the server's tiers of places, the best first.</summary>
        public CrownConfig[] crownsByRewards { get; } =
        [
            new("Crown_Diamond", "CrownDiamond", "crown diamond", new(0xFF2F5F96), vipCrownFxActive: true),
            new("Crown_Gold", "CrownGold", "crown gold", new(0xFF8A5A22), vipCrownFxActive: false),
            new("Crown_Silver", "CrownSilver", "crown silver", new(0xFF62567E), vipCrownFxActive: false),
        ];

        public CrownConfig GetCrown(string key) => crownsByRewards.First(crown => crown.key == key);
    }

    /// <param name="rowColor">Of the places that win it, in the leaderboard.</param>
    public sealed record CrownConfig(string key, string nameLocalizationKey, string iconName, SKColor rowColor, bool vipCrownFxActive)
    {
        public Sprite icon => Icons.Sprite(iconName);
        public SceneObject fxIconPrefab => field ??= CrownWidget.CreatePrefab(iconName);
    }
}
