/*
 * Covers one episode match from start to result. The server sends StartMatch with a
 * MatchServerContext holding the level, cue, boosters, buffs, prices and balances. The client
 * plays and returns a MatchResultClientContext through WriteMatchResult. FinishMatch then tells
 * the client whether the match was won.
 */
using System.Collections;
using Common.DataTypes;
using Common.DataTypes.Pve;
using Common.GameplayProtocols.Player.Prices;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.EpisodeMatch;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void StartMatch(RpcBatch batch, MatchServerContext matchServerContext);
        void FinishMatch(RpcBatch batch, bool won);
    }

    public interface IReceiver : IRpcReceiver
    {
        void StartMatch(MatchServerContext matchServerContext);
        void FinishMatch(bool won);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Returns no reward or verdict, just completion; the outcome reaches the client through
        /// FinishMatch.
        /// </summary>
        IAsyncOperation WriteMatchResult(MatchResultClientContext matchResultClientContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator WriteMatchResult(MatchResultClientContext matchResultClientContext);
    }
}

public sealed class MatchResultClientContext
{
    public bool won;
    public required Metrics metrics;
    /// <summary>
    /// Kept apart from won, so a match given up can be told from one lost in play.
    /// </summary>
    public bool isForfeit;

    public sealed class Metrics
    {
        public int ballsPocketedCount;
        public required Dictionary<HitCombo, int> hitCombos;

        /// <summary>How many streaks there were of each length.</summary>
        public required Dictionary<int, int> streaks;

        /// <summary>
        /// Pairs with the unspent attempt costs in the match context, which price a single attempt
        /// in points and in hard currency.
        /// </summary>
        public int unspentAttemptsCount;

        /// <summary>Indexes of the goals.</summary>
        public required int[] completedGoals;
    }
}

public sealed class MatchServerContext
{
    public required string episodeKey;
    public required EpisodeLevelContext episodeLevelContext;
    public int winStreakBonusHits;
    public required List<PveMetaBoosterType> boosters;
    public required Cue cue;

    /// <summary>None while no likes are collected.</summary>
    public MatchMetricsPointsCost? matchMetricsPointsCost;
    public required MatchMetricsHardCurrencyCost matchMetricsHardCurrencyCost;
    public required AttemptsBuyer attemptsBuyer;
    public required SoftCurrency.ServerContext softCurrency;
    public required HardCurrency.ServerContext hardCurrency;
    /// <summary>
    /// CueCharge here is the neighbouring namespace, found through the enclosing Pve namespace
    /// without a using.
    /// </summary>
    public required CueCharge.ServerContext cueCharge;
    public required CurrencyExchange.ServerContext currencyExchange;
    /// <summary>
    /// The same kind of id that the CoreTransmitter calls take to name the match.
    /// </summary>
    public required string matchId;
    public required Dictionary<BuffType, BaseSpendableBuff> spendableBuffs;

    public sealed class EpisodeLevelContext
    {
        public required string key;
        public int attempts;
        public required BaseGoal[] goals;

        /// <summary>
        /// Abstract, so a goal is one of the two kinds below; targetCount is how many balls either
        /// kind asks for.
        /// </summary>
        public abstract class BaseGoal
        {
            public int targetCount;
        }

        public sealed class PotXBallsGoal : BaseGoal;

        public sealed class PotXTypedBallsGoal : BaseGoal
        {
            /// <summary>
            /// Limits the goal to balls of this key, whereas PotXBallsGoal counts without naming a
            /// type.
            /// </summary>
            public required string ballTargetKey;
        }
    }

    public sealed class Cue
    {
        public required string key;
        public int levelIndex;
        /// <summary>
        /// Both parameter sets are sent up front, so a cue that loses or regains charge can switch
        /// without another request.
        /// </summary>
        public required Parameters dischargedParameters;
        public required Parameters chargedParameters;

        /// <summary>Each number is the bits of a quelnum.</summary>
        public sealed class Parameters
        {
            public required Physics physics;
            public required Predict predict;

            public sealed class Physics
            {
                public uint force;
                public uint spin;
                public uint rawForce;
            }

            public sealed class Predict
            {
                public uint accuracy;
                public uint bounce;
                public uint accuracyPredictCoefficient;
                public uint bouncePredictCoefficient;
            }
        }
    }

    public sealed class MatchMetricsPointsCost
    {
        public int unspentAttemptPointsCost;
        public required Dictionary<HitCombo, int> hitCombosPointsCost;
        public required StreakPointsCost streakPointsCost;

        /// <summary>
        /// Holds the numbers of a streak formula rather than a price per length, unlike
        /// hitCombosPointsCost, which lists prices directly.
        /// </summary>
        public sealed class StreakPointsCost
        {
            public int basePoints;
            public float baseCoefficientA;
            public float coefficientB;
            public int denominatorC;
        }
    }

    public sealed class MatchMetricsHardCurrencyCost
    {
        public long matchWinHardCurrencyCost;
        public long unspentAttemptHardCurrencyCost;
    }

    /// <summary>
    /// Can be created directly, unlike BaseGoal; a plain instance carries no amount and no buyer.
    /// </summary>
    public class BaseSpendableBuff;

    /// <summary>
    /// Has no amount or buyer, so a locked buff offers nothing to spend or buy.
    /// </summary>
    public sealed class LockedSpendableBuff : BaseSpendableBuff;

    public sealed class RegularSpendableBuff : BaseSpendableBuff
    {
        public int currentAmount;
        public required Buyer buyer;

        public sealed class Buyer
        {
            public required HardCurrencyClientPrice price;
            /// <summary>
            /// How many units one purchase adds, not how many are held; that is currentAmount.
            /// </summary>
            public int amount;
        }
    }

    public sealed class AttemptsBuyer
    {
        public required HardCurrencyClientPrice price;
        /// <summary>
        /// Attempts gained per purchase at the given price.
        /// </summary>
        public int attemptsAmount;
    }

    /// <summary>
    /// Wider than SpendableBuffType and numbered differently: BlastHit is 3 here but 1 there, so
    /// map between the two by name.
    /// </summary>
    public enum BuffType
    {
        AddAttempt = 0,
        RemoveAttempt = 1,
        DragCueBall = 2,
        BlastHit = 3,
        ReverseStep = 4,
        LongPredict = 5,
        ShortPredict = 6,
        AddTargetBall = 7,
        RemoveTargetBall = 8,
        RemoveClosedPocket = 9,
    }
}
