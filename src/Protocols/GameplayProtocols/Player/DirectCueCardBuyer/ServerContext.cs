/*
 * Describes the card offers as nested choices: no active state at all, or a row of slots, each
 * unavailable or holding an offer. Price and steps left exist only on an offer in stock.
 */
using Common.GameplayProtocols.Player.Prices;

namespace Common.GameplayProtocols.Player.DirectCueCardBuyer;

public sealed class ServerContext
{
    /// <summary>None while nothing is on sale.</summary>
    public ActiveState? activeState;

    public sealed class ActiveState
    {
        /// <summary>
        /// A slot's position is its identity in purchase and refresh calls, so the order must be
        /// kept.
        /// </summary>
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
