/*
 * Defines the messages and state for progress through bonus levels. ServerContext holds one
 * IState, and the server's calls send a complete state object for the client to take over.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.BonusLevelsProgress;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch, ServerContext.ActiveState activeStateContext);
        /// <summary>
        /// Has the same payload as Activate, so it replaces the level index and level context
        /// together.
        /// </summary>
        void UpdateProgress(RpcBatch batch, ServerContext.ActiveState activeStateContext);
        void NoMoreLevels(RpcBatch batch, ServerContext.NoMoreLevelsState noMoreLevelsStateStateContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Activate(ServerContext.ActiveState activeStateContext);
        void UpdateProgress(ServerContext.ActiveState activeStateContext);
        void NoMoreLevels(ServerContext.NoMoreLevelsState noMoreLevelsStateStateContext);
    }
}

public sealed class ServerContext
{
    public required IState state;

    public interface IState;

    /// <summary>
    /// Carries no data, and IClient has no call that sends it.
    /// </summary>
    public sealed class UnavailableState : IState;

    public sealed class ActiveState : IState
    {
        /// <summary>
        /// Goes with currentLevelContext: change both when the level changes.
        /// </summary>
        public int currentLevelIndex;
        public required BonusLevelServerContext currentLevelContext;
    }

    public sealed class NoMoreLevelsState : IState;
}

public sealed class BonusLevelServerContext
{
    /// <summary>Of the episode on whose table the level is played.</summary>
    public required string episodeKey;
}
