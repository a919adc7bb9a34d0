using Art.Icons;
using Orvex;

namespace Client.ViewConfigs.Pve
{
    public sealed class EpisodeBallsCollectionsConfig(params EpisodeBallsCollections.CollectionConfig[] collections)
    {
        private readonly Dictionary<string, EpisodeBallsCollections.EpisodeBallConfig> _ballsMap =
            collections.SelectMany(collection => collection.balls).ToDictionary(ball => ball.ballKey);

        public EpisodeBallsCollections.CollectionConfig GetCollection(string episodeKey) => collections.First(collection => collection.episodeKey == episodeKey);

        public EpisodeBallsCollections.EpisodeBallConfig GetBall(string ballKey) => _ballsMap[ballKey];
    }
}

namespace Client.ViewConfigs.EpisodeBallsCollections
{
    public sealed record EpisodeBallConfig(string ballKey, Sprite image);

    public sealed record CollectionConfig(
        string episodeKey, Gradient backgoundGradient, Gradient detailsGradient, Color rackBackgroundColor, bool flipCharacter, EpisodeBallConfig[] balls)
    {
        public EpisodeBallConfig GetBall(string ballKey) => balls.First(ball => ball.ballKey == ballKey);
    }
}

namespace Client.ViewConfigs.Pve.Boosters
{
    /// <summary>The boosters that are chosen before a level.</summary>
    public sealed class BoostersConfig
    {
        public enum BoosterType
        {
            BallRemoval = 1,
            ExtraAccuracy = 2,
            ExtraHits = 3,
        }

        public Item[] items { get; } =
        [
            Of(BoosterType.BallRemoval, "booster ball removal"),
            Of(BoosterType.ExtraAccuracy, "booster extra accuracy"),
            Of(BoosterType.ExtraHits, "booster extra hits")
        ];

        public Sprite GetIcon(BoosterType boosterType) => items.First(item => item.boosterType == boosterType).icon;

        public Sprite GetItemIcon(BoosterType boosterType) => items.First(item => item.boosterType == boosterType).itemIcon;

        private static Item Of(BoosterType boosterType, string picture) => new(boosterType, Icons.Sprite(picture), Icons.Sprite(picture));

        public sealed record Item(BoosterType boosterType, Sprite icon, Sprite itemIcon);
    }
}

namespace Client.ViewConfigs.Pve.Buffs
{
    /// <summary>For rewards beside the table.</summary>
    public sealed class BuffCoreIconsViewConfig
    {
        public Sprite ballRemoval { get; } = Icons.Sprite("booster ball removal");
        public Sprite blastHit { get; } = Icons.Sprite("booster blast hit");
        public Sprite dragCueBall { get; } = Icons.Sprite("booster drag cue ball");
        public Sprite extraAccuracy { get; } = Icons.Sprite("booster extra accuracy");
        public Sprite extraHits { get; } = Icons.Sprite("booster extra hits");
        public Sprite removeClosedPocket { get; } = Icons.Sprite("booster remove closed pocket");
        public Sprite reverseStep { get; } = Icons.Sprite("booster reverse step");
        public Sprite energy { get; } = Icons.Sprite("energy");
    }
}
