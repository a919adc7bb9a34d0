using Orvex;

namespace Common.View.Configs
{
    /// <param name="sceneName">Where the matches that run on this device are played.</param>
    /// <param name="clubViews">By club index.</param>
    public sealed record ClubViewsConfig(string sceneName, ClubView[] clubViews);

    public sealed record ClubView(
        Sprite logo,
        string shortRulesLocalizationKey,
        ClubRule[] rules,
        Gradient backgroundGradient,
        Color panelColor,
        string tableVisualizationPrefabPath,
        string soundName);

    public sealed record ClubRule(string labelLocalizationKey, string valueLocalizationKey);

    public sealed record ProgressionOffersConfig(string[] offersNotToShowOnActivate);
}

namespace Common.View.Configs.AvatarFrames
{
    public sealed record AvatarFrame(string localizationKey, Sprite sprite);

    /// <summary>A frame for each rank of the cue collection.</summary>
    public sealed class AvatarFramesConfig
    {
        private readonly AvatarFrame[] _avatarFrames = [.. new[] { "Ivory", "Walnut", "Steel", "Brass", "Sapphire", "Amethyst" }.Select(Of)];

        public int avatarFramesCount => _avatarFrames.Length;

        public Sprite GetAvatarFrameSprite(int index) => _avatarFrames[index].sprite;

        public string GetAvatarFrameNameLocalizationKey(int index) => _avatarFrames[index].localizationKey;

        private static AvatarFrame Of(string material, int rank) => new($"AvatarFrame{material}", new Art.Rewards.RankFrame(rank).ToSprite());
    }
}
