/*
 * Sells cue cards for hard currency from a row of slots. The client receives a whole active state
 * or a single refreshed slot, and buys by slot index, getting the applied good back. A slot is
 * either unavailable, with a club index that opens it, or holds an offer that is in stock or out
 * of stock.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.DirectCueCardBuyer;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch, ServerContext.ActiveState activeState);
        /// <summary>
        /// Replaces one slot, so the other slots, the refresh time and the watched flag need not be
        /// sent again.
        /// </summary>
        void RefreshSlot(RpcBatch batch, int slotIndex, ServerContext.ISlot slot);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Activate(ServerContext.ActiveState activeState);
        void RefreshSlot(int slotIndex, ServerContext.ISlot slot);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Sends only the position, not the cue or price, so its meaning depends on the slots in
        /// force at that moment.
        /// </summary>
        IAsyncOperation<IAppliedGood> Buy(int slotIndex);
        IAsyncOperation SetWatched();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Buy(RpcResult<IAppliedGood> result, int slotIndex);
        IEnumerator SetWatched();
    }
}

public sealed class ServerContext
{
    /// <summary>None while nothing is on sale.</summary>
    public ActiveState? activeState;

    public sealed class ActiveState
    {
        public required ISlot[] slots;
        public DateTime refreshUtc;
        public bool isWatched;
    }

    public interface ISlot;

    public sealed class UnavailableSlot : ISlot
    {
        public int openClubIndex;
    }

    public sealed class AvailableSlot : ISlot
    {
        public required BaseCueOffer cueOffer;

        public abstract class BaseCueOffer
        {
            public required string cueKey;
            /// <summary>
            /// Cards in one step: with 5 per step and 3 steps left, 15 cards remain on offer.
            /// </summary>
            public int cardsPerStep;
        }

        public sealed class InStockCueOffer : BaseCueOffer
        {
            public required HardCurrencyClientPrice price;
            public int stepsLeft;
        }

        public sealed class OutOfStockCueOffer : BaseCueOffer
        {
            /// <summary>The cue can grow no more; else its cards are sold out.</summary>
            public bool maxOut;
        }
    }
}
