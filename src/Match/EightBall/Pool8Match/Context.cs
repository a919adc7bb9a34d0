/*
 * Describes a match as a tree of plain data: the match's own settings at the top, and below them
 * two participants of the same shape with their money, cue, reactions and optional helpers.
 * Participant components such as the one for cue charges work directly on parts of this tree, so
 * whoever holds the same object sees their changes. Members marked null! must be filled before the
 * match reads them, while those with a question mark may stay null.
 */
using Client.Core;
using Common.DataTypes;
using Orvex;
using CueCharges = Common.Core.Pool8Match.Participant.CueCharges;

namespace Common.Core.Pool8Match;

/// <summary>Both sides of a match as they enter it. The match changes amounts and charges in place.</summary>
public class Context
{
    public IHeaderWidgetContext? headerWidgetContext;
    public IForfeit? forfeit;
    /// <summary>
    /// Both sides have the same class; what only one side has is nullable in it.
    /// </summary>
    public Participant playerParticipant = null!;
    public Participant opponentParticipant = null!;

    /// <summary>The server's; it decides how the balls are racked.</summary>
    public int prepareTableRandomSeed;
    public bool isPlayAssistEnabled;

    public class Participant
    {
        public Nickname nickname = null!;
        public SoftCurrency softCurrency = null!;
        public HardCurrency hardCurrency = null!;
        public ReactionsDeck reactionsDeck = null!;
        public CueDeck cueDeck = null!;

        /// <summary>None for the opponent.</summary>
        public SoftCurrencyBuyer? softCurrencyBuyer;
        /// <summary>
        /// Needs the alias from the top: inside this class the name Participant means the class
        /// itself and hides the namespace Participant.
        /// </summary>
        public CueCharges.Context cueCharges = null!;
        /// <summary>
        /// Null when the participant has none; the assistant component then reports
        /// isAssistantInDeck as false.
        /// </summary>
        public AssistantContext? assistant;
        /// <summary>
        /// Null when there is none; hasBooster is then false and BoosterFactory makes no match
        /// booster.
        /// </summary>
        public CoreParametersBoosterContext? coreParametersBooster;
        public bool isLocalPlayer;
        public MatchPlayer matchPlayer = null!;

        public class Nickname
        {
            public string value = null!;
            public bool isPremium;
        }

        /// <summary>
        /// Soft and hard currency are separate classes with the same content, so the compiler
        /// rejects one where the other is expected.
        /// </summary>
        public abstract class Currency
        {
            public long amount;
        }

        public sealed class SoftCurrency : Currency;

        public sealed class HardCurrency : Currency;

        /// <summary>
        /// Both kinds of slots start as empty arrays, so a participant without reactions needs no
        /// null check.
        /// </summary>
        public class ReactionsDeck
        {
            public EmojiReaction[] emojiSlots = [];
            public PhraseReaction[] phraseSlots = [];
        }

        /// <summary>
        /// The id is common to both kinds; what is shown, a sprite or a text, is up to the
        /// subclass.
        /// </summary>
        public abstract class BaseReaction
        {
            public string id = null!;
        }

        public sealed class EmojiReaction : BaseReaction
        {
            public Sprite sprite = null!;
        }

        public sealed class PhraseReaction : BaseReaction
        {
            public string localizedText = null!;
        }

        /// <summary>The coefficients are those of the aiming lines before any booster.</summary>
        public class CueDeck
        {
            public Cue cue = null!;
            /// <summary>
            /// CoreParametersBoosterBuffImpactCalculator reads coefficients of these names from the
            /// current participant's cue deck model to rate prediction effects.
            /// </summary>
            public float accuracyPredictCoefficient;
            public float bouncePredictCoefficient;

            public class Cue
            {
                public string cueKey = null!;
                public Progression progression = null!;
                public RarityView rarityView = null!;
                public ParametersView parametersView = null!;
                public bool hasPremiumTitle;
            }

            /// <summary>
            /// Holds two specifications side by side, so an empty cue can fall back to the
            /// beginner's one without losing that of its level.
            /// </summary>
            public class Progression
            {
                public int levelIndex;

                /// <summary>What the cue can do without a charge.</summary>
                public CueLevelSpecification beginnersSpecification = null!;
                public CueLevelSpecification currentLevelSpecification = null!;
            }

            public class RarityView
            {
                public Gradient bodyBackgroundGradient = null!;
                public Gradient levelBackgroundGradient = null!;
            }

            /// <summary>
            /// For display: the bonus is kept apart from the current value.
            /// </summary>
            public class ParametersView
            {
                public CueLevelSpecification currentValue = null!;
                public CueLevelSpecification bonusValue = null!;
                public float cueParametersViewMax;
            }
        }

        public class SoftCurrencyBuyer
        {
            public SoftSale[] softSales = [];

            /// <summary>
            /// One offer: the hard currency to pay and the soft currency received for it.
            /// </summary>
            public class SoftSale
            {
                public long hardCurrencyPrice;
                public long rewardAmount;
            }
        }
    }
}
