/*
 * Declares the mission updates a server pushes to a client. Activate hands over a complete
 * ActiveState, Deactivate ends it, and the other calls adjust swaps or missions in between. Sender
 * methods mirror the receiver ones with an RpcBatch in front.
 */
using QuarnMobile.MathHelpers;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Missions;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch, ServerContext.ActiveState activeState);
        void Deactivate(RpcBatch batch);
        /// <summary>
        /// The delta is added to existing progress, so the mission must already be known under this
        /// key.
        /// </summary>
        void ChangeMissionProgress(RpcBatch batch, string missionKey, IRawDelta rawDelta);
        void RefreshSwaps(RpcBatch batch, int swapsRemaining, int maxSwaps, DateTime refreshSwapsUtc);
        void ConsumeMissionReward(RpcBatch batch, string missionKey);
        void SwapMission(RpcBatch batch, string oldMissionKey, string newMissionKey, ServerContext.BaseClientMission newClientMission);
        /// <summary>
        /// Keys and missions are matched by position, so both arrays need the same length and
        /// order.
        /// </summary>
        void AddDailyMissions(RpcBatch batch, string[] missionKeys, ServerContext.BaseClientMission[] missions, DateTime nextGenerationUtc);
        /// <summary>
        /// Unlike the daily call, this one may carry no next generation time.
        /// </summary>
        void AddSeasonMissions(RpcBatch batch, string[] missionKeys, ServerContext.BaseClientMission[] missions, DateTime? nextGenerationUtc);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Activate(ServerContext.ActiveState activeState);
        void Deactivate();
        void ChangeMissionProgress(string missionKey, IRawDelta rawDelta);
        void RefreshSwaps(int swapsRemaining, int maxSwaps, DateTime refreshSwapsUtc);
        void ConsumeMissionReward(string missionKey);
        void SwapMission(string oldMissionKey, string newMissionKey, ServerContext.BaseClientMission newClientMission);
        void AddDailyMissions(string[] missionKeys, ServerContext.BaseClientMission[] missions, DateTime nextGenerationUtc);
        void AddSeasonMissions(string[] missionKeys, ServerContext.BaseClientMission[] missions, DateTime? nextGenerationUtc);
    }
}
