/*
 * Pushes assistant energy to the client in three ways: a delta on top of the known energy, an
 * update with state and maximum, or a first state on unlocking. The delta relies on the receiver
 * already holding the right energy.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AssistantsEnergy;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void EnergyChanged(RpcBatch batch, string assistantKey, int delta);
        void UpdateAssistantContext(RpcBatch batch, string assistantKey, AssistantServerContext.State state, int maxEnergy, int additionalPartEnergyCount);
        void AssistantUnlocked(RpcBatch batch, string assistantKey, AssistantServerContext.State assistantServerContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void EnergyChanged(string assistantKey, int delta);
        /// <summary>
        /// Brings energy and its limits together, so they change in one step.
        /// </summary>
        void UpdateAssistantContext(string assistantKey, AssistantServerContext.State state, int maxEnergy, int additionalPartEnergyCount);
        void AssistantUnlocked(string assistantKey, AssistantServerContext.State assistantServerContext);
    }
}
