/*
 * Keeps the client's copy of the pitfall event up to date. The four Set...State calls and Finish
 * replace the stage of the event and carry the context of the new one. The remaining calls adjust
 * a running event. Receiver methods take the same arguments as the sender's, without the batch.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Events.PitfallEvent;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetReadyToStartState(RpcBatch batch, ServerContext.ReadyToStartState readyToStartStateContext);
        void SetProgressState(RpcBatch batch, ServerContext.ProgressState progressStateContext);
        void SetLastChanceState(RpcBatch batch, ServerContext.LastChanceState lastChanceStateContext);
        void SetFinishedState(RpcBatch batch, ServerContext.FinishedState finishedStateContext);
        void Finish(RpcBatch batch, ServerContext.InactiveState inactiveStateContext);
        /// <summary>
        /// Carries a difference, so it depends on the streak the client already holds: from 2, a
        /// delta of 1 stands for 3.
        /// </summary>
        void UpdateProgress(RpcBatch batch, int winstreakDelta);
        /// <summary>
        /// Keyed by int, unlike the list in Competitors.
        /// </summary>
        void UpdateMembers(RpcBatch batch, Dictionary<int, ServerContext.Member> membersContexts);
        void MarkInfoAsWatched(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetReadyToStartState(ServerContext.ReadyToStartState readyToStartStateContext);
        void SetProgressState(ServerContext.ProgressState progressStateContext);
        void SetLastChanceState(ServerContext.LastChanceState lastChanceStateContext);
        void SetFinishedState(ServerContext.FinishedState finishedStateContext);
        void Finish(ServerContext.InactiveState inactiveStateContext);
        void UpdateProgress(int winstreakDelta);
        void UpdateMembers(Dictionary<int, ServerContext.Member> membersContexts);
        void MarkInfoAsWatched();
    }
}
