using Art.Episodes;
using Art.Theme;
using Client.Ui.Pve.Events;
using Client.ViewConfigs.EpisodeBallsCollections;
using Common.DataTypes.Pve;
using Common.DataTypes.Pve.EpisodeBallsCollections;
using Orvex;
using SkiaSharp;
using Ui.Templates;

namespace Client.ViewConfigs.Pve;

public sealed record EpisodeConfig(string episodeKey, Sprite background, Gradient gradient, Sprite character, string localizedEpisodeKeyName);

public sealed record EpisodeLevelDifficultyConfig(LevelDifficulty levelDifficulty, Color panelPlainColor, Color buttonFramePlainColor, Color headerFrameFillColor);

public sealed class EpisodesConfig
{
    public EpisodeConfig[] episodes { get; } =
    [
        .. EpisodeLook.all.Select((look, index) =>
            new EpisodeConfig(GetKey(index), look.background.ToSprite(), ShadeSides(look), look.character.ToSprite(), $"PveEpisodeName{index + 1}"))
    ];

    public EpisodeLevelDifficultyConfig[] levelDifficulties { get; } =
        [Tint(LevelDifficulty.Normal, Palette.azure), Tint(LevelDifficulty.Hard, Palette.violet), Tint(LevelDifficulty.VeryHard, Palette.cherry)];

    public static EpisodeBallsCollectionsConfig CreateCollections() => new([.. EpisodeLook.all.Select((look, index) => new CollectionConfig(
        GetKey(index), ShadeSides(look), new(look.color.Darker(6).ToColor(), look.color.Lighter(6).ToColor()),
        look.color.Darker(12).ToColor(), flipCharacter: index % 2 == 1,
        [.. Enumerable.Range(0, PatternBall.Patterns).Select(ball => new EpisodeBallConfig(EpisodeBall.GetKey(GetKey(index), ball), look.GetBall(ball).ToSprite()))]))]);

    public EpisodeConfig GetViewByEpisodeKey(string episodeKey) => episodes.First(episode => episode.episodeKey == episodeKey);

    public string GetEpisodeNameLocalizationKey(string episodeKey) => GetViewByEpisodeKey(episodeKey).localizedEpisodeKeyName;

    public EpisodeLevelDifficultyConfig GetEpisodeLevelDifficultyConfig(LevelDifficulty levelDifficulty) =>
        levelDifficulties.First(config => config.levelDifficulty == levelDifficulty);

    private static string GetKey(int index) => $"episode{index + 1}";

    private static Gradient ShadeSides(EpisodeLook look) => new([new(0, look.color.Darker(18).ToColor())], [new(0, .5f), new(.3f, 0), new(.75f, 0), new(1, .3f)]);

    private static EpisodeLevelDifficultyConfig Tint(LevelDifficulty difficulty, SKColor color) =>
        new(difficulty, color.Mix(SKColors.White, .8f).ToColor(), color.Mix(SKColors.White, .6f).ToColor(), color.ToColor());
}

/// <summary>The templates of one edition of the likes or the treasure.</summary>
public sealed record StyleConfig(string eventKey, string folder)
{
    public BaseEventWidget eventWidgetPrefab => Load<BaseEventWidget>("Event");
    public EventInfoWidget eventInfoWidgetPrefab => Load<EventInfoWidget>("Info");
    public RewardLinePreviewWidget eventPreviewWidgetPrefab => Load<RewardLinePreviewWidget>("Preview");

    private T Load<T>(string name) where T : KelvoBehavior => Engine.current.resources.Load<T>($"{folder}/{name}")!;
}

public sealed class EventConfig(params StyleConfig[] styles)
{
    public bool HasStyle(string eventKey) => styles.Any(style => style.eventKey == eventKey);

    public StyleConfig GetStyle(string eventKey) => styles.First(style => style.eventKey == eventKey);
}

public sealed class EventsConfig
{
    public EventConfig treasureEventConfig { get; } = new(new StyleConfig("island", "Prefabs/Pve/TreasureIsland"));
    public EventConfig likesEventConfig { get; } = new(new StyleConfig("applause", "Prefabs/Pve/Likes"));
}
