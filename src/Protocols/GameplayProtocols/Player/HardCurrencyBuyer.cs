/*
 * Defines the calls and state for buying hard currency packs with store purchases. The client asks
 * the server to apply the goods of one slot, and the server answers through an RpcResult. The
 * context lists the packs, each with its price and good.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.HardCurrencyBuyer;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood> ApplyConsumedGoods(int slotIndex, string? clientActionId);
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// Mirrors the sender's method in name and arguments, so change both together. An iterator
        /// can't return the good, hence the result parameter.
        /// </summary>
        IEnumerator ApplyConsumedGoods(RpcResult<IAppliedGood> result, int slotIndex, string? clientActionId);
    }
}

public sealed class ServerContext
{
    public required Item[] items;

    public sealed class Item
    {
        public required IapClientPrice price;
        public required HardCurrencyClientGood good;
        /// <summary>
        /// Null when the pack has no larger amount tied to it.
        /// </summary>
        public HardCurrencyMultipliedContext? multipliedGood;
    }
}

/// <summary>The larger amount that the first purchase of a pack grants.</summary>
public sealed class HardCurrencyMultipliedContext
{
    public required HardCurrencyClientGood good;
    public float muptiplier;
    public bool unused;
}
