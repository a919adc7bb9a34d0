/*
 * Keeps the energy of assistants in step and lets the player recharge one. IClient pushes changes
 * as deltas or as a fuller update, and announces unlocking; IServer takes the recharge request
 * with the place it came from. An assistant has a State once it is unlocked, and the maximum
 * energy sits outside it, so it is known before that.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Prices;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AssistantsEnergy;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Sends a difference, not a total, so the receiver needs the earlier energy: 5 with a
        /// delta of -2 gives 3.
        /// </summary>
        void EnergyChanged(RpcBatch batch, string assistantKey, int delta);
        void UpdateAssistantContext(RpcBatch batch, string assistantKey, AssistantServerContext.State state, int maxEnergy, int additionalPartEnergyCount);
        void AssistantUnlocked(RpcBatch batch, string assistantKey, AssistantServerContext.State assistantServerContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void EnergyChanged(string assistantKey, int delta);
        /// <summary>
        /// Here state is not nullable, unlike the field in AssistantServerContext, so this update
        /// suits an unlocked assistant.
        /// </summary>
        void UpdateAssistantContext(string assistantKey, AssistantServerContext.State state, int maxEnergy, int additionalPartEnergyCount);
        void AssistantUnlocked(string assistantKey, AssistantServerContext.State assistantServerContext);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation Recharge(string assistantKey, RechargePlaces rechargePlace);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Recharge(string assistantKey, RechargePlaces rechargePlace);
    }
}

public sealed class ServerContext
{
    public int rechargeTokenPrice;
    public required HardCurrencyClientPrice oneEnergyTokenHardCurrencyPrice;
    public required Dictionary<string, AssistantServerContext> assistants;
}

public sealed class AssistantServerContext
{
    /// <summary>None until the assistant is unlocked.</summary>
    public State? state;

    public int maxEnergy;

    /// <summary>The part of the maximum that comes on top of the usual one.</summary>
    public int additionalEnergy;

    public sealed class State
    {
        public int energy;
    }
}

public enum RechargePlaces
{
    /// <summary>
    /// The numbers are explicit, so reordering the members does not shift them.
    /// </summary>
    AdvicePopup = 0,
    Equipment = 1,
}

public sealed class AssistantRechargeException(string message) : SoftProtocolException(message);
