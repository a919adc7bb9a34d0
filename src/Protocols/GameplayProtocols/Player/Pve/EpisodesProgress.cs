/*
 * Describes where a player stands in the episodes and the calls that keep the client up to date.
 * The three calls carry the same full ActiveState, so the method called tells what happened and
 * the payload tells where the player is now. That state points to one level, whose goals are told
 * apart by their runtime type.
 */
using Common.DataTypes.Pve;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.EpisodesProgress;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch, ServerContext.ActiveState activeStateContext);
        void UpdateProgress(RpcBatch batch, ServerContext.ActiveState activeStateContext);
        void NoMoreLevels(RpcBatch batch, ServerContext.ActiveState activeStateContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Activate(ServerContext.ActiveState activeStateContext);
        void UpdateProgress(ServerContext.ActiveState activeStateContext);
        void NoMoreLevels(ServerContext.ActiveState activeStateContext);
    }
}

public sealed class ServerContext
{
    public required IState state;

    public interface IState;

    public sealed class KilledState : IState;

    public sealed class LockedState : IState;

    public sealed class ActiveState : IState
    {
        public required string currentEpisodeKey;
        public int currentEpisodeLevelIndex;
        public required EpisodeLevelContext currentEpisodeLevelContext;
        /// <summary>
        /// The current episode key and level context are required, so they must be set even when
        /// this is true.
        /// </summary>
        public bool noMoreLevels;
        public bool isWaitingForEpisodeFinishApply;
    }
}

public sealed class EpisodeLevelContext
{
    public LevelDifficulty difficulty;
    public required BaseGoal[] goals;

    /// <summary>
    /// The subclass tells what is counted, so code that handles goals must switch on the type.
    /// </summary>
    public abstract class BaseGoal
    {
        public int targetCount;
    }

    public sealed class PotXBallsGoal : BaseGoal;

    public sealed class PotXTypedBallsGoal : BaseGoal
    {
        /// <summary>
        /// Narrows the count to one kind of ball, named by key.
        /// </summary>
        public required string ballTargetKey;
    }
}
