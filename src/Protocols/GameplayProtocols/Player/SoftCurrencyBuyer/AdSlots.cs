/*
 * Describes slots that give soft currency for ads. The context carries the slots with their
 * states, the client protocol changes one slot by index or the amounts all at once, and the server
 * protocol takes purchases and cooldown starts. Slots are named by index alone, so both sides must
 * keep them in the same order.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SoftCurrencyBuyer.AdSlots;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetReady(RpcBatch batch, int slotIndex);
        void SetCooldown(RpcBatch batch, int slotIndex, DateTime readyUtc);
        /// <summary>
        /// Has no indexes, so an amount belongs to the slot at the same position.
        /// </summary>
        void SetSoftAmounts(RpcBatch batch, long[] softAmounts);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetReady(int slotIndex);
        void SetCooldown(int slotIndex, DateTime readyUtc);
        void SetSoftAmounts(long[] softAmounts);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood> Buy(int slotIndex);
        IAsyncOperation StartCooldown(int slotIndex);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Buy(RpcResult<IAppliedGood> result, int slotIndex);
        IEnumerator StartCooldown(int slotIndex);
    }
}

public sealed class ServerContext
{
    public required Slot[] slots;
}

public sealed class Slot
{
    public long softAmount;
    public required string placementId;
    public required BaseState state;

    /// <summary>
    /// The concrete type tells the state, so only a slot on cooldown carries a ready time.
    /// </summary>
    public abstract class BaseState;

    public sealed class ReadyState : BaseState;

    public sealed class CooldownState : BaseState
    {
        public DateTime readyUtc;
    }
}
