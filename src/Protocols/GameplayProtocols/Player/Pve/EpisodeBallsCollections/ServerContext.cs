/*
 * Holds the ball collections by episode, with flags for whether the feature is available, a
 * collection is active or completed, and a ball is collected.
 */
using Common.DataTypes.Pve.EpisodeBallsCollections;

namespace Common.GameplayProtocols.Player.Pve.EpisodeBallsCollections;

public sealed class ServerContext
{
    /// <summary>By the key of the episode.</summary>
    public required Dictionary<string, Collection> collections;

    public bool available;

    public sealed class Collection
    {
        public required List<Ball> balls;
        public bool active;
        public bool completed;
    }

    public sealed class Ball
    {
        public required string ballKey;
        public BallRarity rarity;
        public bool collected;
    }
}
