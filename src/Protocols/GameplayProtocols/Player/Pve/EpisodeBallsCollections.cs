/*
 * Tracks which balls a player has collected in each episode. BecomeAvailable delivers the full set
 * of collections; the later calls name just an episode, or an episode and a ball, and change what
 * was delivered. They therefore depend on BecomeAvailable or an initial context having come first.
 */
using Common.DataTypes.Pve.EpisodeBallsCollections;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.EpisodeBallsCollections;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void BecomeAvailable(RpcBatch batch, Dictionary<string, ServerContext.Collection> collections);
        void ActivateCollection(RpcBatch batch, string episodeKey);
        void CompleteCollection(RpcBatch batch, string episodeKey);
        void UnlockBall(RpcBatch batch, string episodeKey, string ballKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void BecomeAvailable(Dictionary<string, ServerContext.Collection> collections);
        void ActivateCollection(string episodeKey);
        void CompleteCollection(string episodeKey);
        void UnlockBall(string episodeKey, string ballKey);
    }
}

public sealed class ServerContext
{
    /// <summary>By the key of the episode.</summary>
    public required Dictionary<string, Collection> collections;

    public bool available;

    public sealed class Collection
    {
        /// <summary>
        /// A list, not a dictionary, so applying UnlockBall means searching it for the matching
        /// ballKey.
        /// </summary>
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
