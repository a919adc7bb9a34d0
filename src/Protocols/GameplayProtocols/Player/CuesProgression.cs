/*
 * Carries cue progression to the client as a starting snapshot and the messages that change it.
 * The snapshot joins per-cue tables with the player's own level and points, all keyed by cue key.
 * Point changes travel as differences, not totals, so each must be applied exactly once.
 */
using Common.DataTypes;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CuesProgression;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void CueUnlocked(RpcBatch batch, string cueKey, int initialLevelIndex);
        void CuePointsAdded(RpcBatch batch, string cueKey, int pointsAdded);
        /// <summary>
        /// Gives the points spent but not the new level, which the receiver has to work out from
        /// the progress it already holds.
        /// </summary>
        void CueUpgraded(RpcBatch batch, string cueKey, int pointsSubtracted);
    }

    public interface IReceiver : IRpcReceiver
    {
        void CueUnlocked(string cueKey, int initialLevelIndex);
        void CuePointsAdded(string cueKey, int pointsAdded);
        void CueUpgraded(string cueKey, int pointsSubtracted);
    }
}

public sealed class ServerContext
{
    public required Dictionary<string, CueProgression> cuesProgressions;
    public required Dictionary<string, CueLevelSpecification[]> cueLevelSpecifications;

    /// <summary>Only those that the player has unlocked.</summary>
    public required Dictionary<string, CueProgressionServerContext> cues;
}

/// <summary>What each level costs, by the index of the level reached.</summary>
public sealed class CueProgression
{
    public required int[] pointsToUpgrade;
    public required long[] softCurrencyToUpgrade;
}

public sealed class CueProgressionServerContext
{
    public int levelIndex;
    public int points;
}
