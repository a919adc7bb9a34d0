/*
 * Pushes assistant progress to the client. Points arrive as an addition to what is known, whereas
 * the last watched points arrive as an absolute value. Unlocking brings the first State, which
 * must exist before points or claims can be recorded in it.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AssistantsProgression;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void AssistantPointsAdded(RpcBatch batch, string assistantKey, int addedPoints);
        void AssistantUnlocked(RpcBatch batch, string assistantKey, AssistantServerContext.State assistantServerContextState);
        void RewardClaimed(RpcBatch batch, string assistantKey, int rewardIndex);
        void UpdateStages(RpcBatch batch, Dictionary<string, AssistantServerContext.Stage[]> stages);
        void SetLastWatchedPoints(RpcBatch batch, string assistantKey, int points);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AssistantPointsAdded(string assistantKey, int addedPoints);
        void AssistantUnlocked(string assistantKey, AssistantServerContext.State assistantServerContextState);
        void RewardClaimed(string assistantKey, int rewardIndex);
        /// <summary>
        /// Maps an assistant's key to its whole array of stages, not to a single changed stage.
        /// </summary>
        void UpdateStages(Dictionary<string, AssistantServerContext.Stage[]> stages);
        void SetLastWatchedPoints(string assistantKey, int points);
    }
}
