/*
 * Defines the messages of a club match that the client simulates itself against a bot. StartMatch
 * takes a club's index and returns the match id, the player's deck, the opponent and the seed for
 * the table. AddBinaryReplayHistoryItems sends replay data, and FinishMatch hands over the
 * client's account of the match and returns the rewards of both sides. ServerContext holds the
 * terms of each club, at the position that StartMatch takes as clubIndex.
 */
using System.Collections;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using QuarnMobile.AsyncOperation;
using QuarnMobile.MathHelpers;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClubMatch;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<MatchStartServerContext> StartMatch(int clubIndex);
        /// <summary>
        /// Each item is a byte array of its own, so one call can carry several; the caller gets no
        /// value back, only the operation.
        /// </summary>
        IAsyncOperation AddBinaryReplayHistoryItems(byte[][] binaryReplayHistoryItems);
        IAsyncOperation<MatchResultServerContext> FinishMatch(MatchResultClientContext matchResultClientContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// An IEnumerator has no typed return value, so the answer goes through result, which comes
        /// before the arguments that the sender passed.
        /// </summary>
        IEnumerator StartMatch(RpcResult<MatchStartServerContext> result, int clubIndex);
        IEnumerator AddBinaryReplayHistoryItems(byte[][] binaryReplayHistoryItems);
        IEnumerator FinishMatch(RpcResult<MatchResultServerContext> result, MatchResultClientContext matchResultClientContext);
    }
}

public sealed class ServerContext
{
    /// <summary>By the index of the club.</summary>
    public required ClubMatchConfig[] clubMatchConfigs;

    public int seasonTokensReward;
}

public class BaseOpponentParticipant
{
    public required Nickname nickname;
    public int rating;
    public int actualClubIndex;
    public required Cue cue;
    /// <summary>
    /// Null when the opponent has no assistant, so check it before reading the energy or level.
    /// </summary>
    public Assistant? assistant;
    public required BaseAvatar avatar;
    public required Reactions reactions;
    public string? coreParametersBoosterKey;
    public int accountProgressLevelIndex;
    public int leagueIndex;
    public int cuesCollectionRank;
    public string? vipBrawlCrownKey;

    public sealed class Nickname
    {
        public required string value;
        public bool isPremium;
    }

    public sealed class Cue
    {
        public required string cueKey;
        public int levelIndex;
        public required BaseCharge charge;
        public required CueLevelSpecification levelSpecification;
        /// <summary>
        /// Required beside levelSpecification, so a cue carries both specifications whatever its
        /// levelIndex is.
        /// </summary>
        public required CueLevelSpecification beginnersLevelSpecification;
    }

    /// <summary>
    /// The derived type tells whether the cue uses up charges. UnlimitedCharge has no fields, so
    /// test the type before looking for a count or a price.
    /// </summary>
    public abstract class BaseCharge;

    public sealed class ConsumableCharge : BaseCharge
    {
        public int currentChargesCount;
        public long chargeUpSoftCurrencyPrice;
        public bool isAutoChargeUp;
    }

    public sealed class UnlimitedCharge : BaseCharge;

    public sealed class Assistant
    {
        public required string key;
        public int energyValue;
        public int maxEnergyValue;
        public int additionalEnergyCount;
        public bool isEnoughCharge;
        public int level;
    }

    /// <summary>
    /// The kind of avatar lies in the runtime type: none, a key or a URL. A further kind needs a
    /// branch wherever these are told apart.
    /// </summary>
    public abstract class BaseAvatar;

    public sealed class EmptyAvatar : BaseAvatar;

    public sealed class MetaAvatar : BaseAvatar
    {
        public required string avatarKey;
    }

    public sealed class UrlAvatar : BaseAvatar
    {
        public required string url;
    }

    public sealed class Reactions
    {
        public required string[] emojiKeys;
        public required string[] phraseKeys;
    }
}

public sealed class BotOpponentParticipant : BaseOpponentParticipant
{
    public float difficulty;
}

/// <summary>
/// Terms of one club: what a match costs and pays in soft currency, how it moves the points, and
/// how the table is set up.
/// </summary>
public sealed class ClubMatchConfig
{
    public required SoftCurrencyClientPrice softCurrencyPrice;
    public long softCurrencyReward;
    /// <summary>
    /// Win and loss have a field each, so they can move the points by different amounts.
    /// </summary>
    public int winDiffPoints;
    public int loseDiffPoints;
    public int tableDifficultyIndex;
    public CallingPocketType callingPocketType;
}

/// <summary>How the client says a match went that it simulated itself.</summary>
public sealed class MatchResultClientContext
{
    public bool isWin;
    /// <summary>
    /// Only the player's side is reported in full; of the opponent there is no more than the active
    /// assistant.
    /// </summary>
    public required Participant playerParticipant;
    public Assistant? playerActiveAssistant;
    public Assistant? opponentActiveAssistant;
    public required Seasons playerSeasons;

    /// <summary>The winner pocketed all its balls in one visit.</summary>
    public bool isClearTable;

    public int playerPottedBalls;
    public FinishReason finishReason;

    public sealed class Participant
    {
        /// <summary>
        /// An array keeps the order of hits, charge-ups and switches of the auto charge-up, so the
        /// use of charges can be followed step by step.
        /// </summary>
        public required IHistoryTriggerAction[] historyTriggerActions;
        public required List<ParticipantMove> movesHistory;
        public required ResultState resultState;
    }

    /// <summary>
    /// Has no members, as the type of the object is the message: a hit needs no more than that,
    /// while the other two kinds add a flag.
    /// </summary>
    public interface IHistoryTriggerAction;

    public sealed class HitHistoryTriggerAction : IHistoryTriggerAction;

    public sealed class SetAutoChargeUpHistoryTriggerAction : IHistoryTriggerAction
    {
        public bool isAutoChargeUp;
    }

    public sealed class ChargeUpHistoryTriggerAction : IHistoryTriggerAction
    {
        public bool exchangeEnabled;
    }

    /// <summary>
    /// As order counts the turns of both sides, the numbers in one player's history can have gaps,
    /// such as 1, 3, 5 when the turns alternate.
    /// </summary>
    public sealed class ParticipantMove
    {
        /// <summary>Number of the turn, over both participants.</summary>
        public int order;

        /// <summary>
        /// A player who pockets a ball of their own shoots again, so a turn of three shots is one
        /// move with three attempts.
        /// </summary>
        public required List<Attempt> attempts;
    }

    public sealed class Attempt
    {
        /// <summary>
        /// Kept for each attempt and not for the move, so a change of cue within a turn is not
        /// lost.
        /// </summary>
        public required string cueKey;
        public required PocketedBalls pocketedBalls;
        public FallReason fall;
        public required List<TrickShot> trickShots;
    }

    public sealed class PocketedBalls
    {
        /// <summary>
        /// Balls are split by whether pocketing them was right. Both lists are required, so a shot
        /// that pockets nothing has two empty lists and no nulls.
        /// </summary>
        public required List<int> rightPocketedBallsIndexes;
        public required List<int> wrongPocketedBallsIndexes;
    }

    /// <summary>
    /// Where the player stands at the end by the client's reckoning: both currencies and the charge
    /// of the cue.
    /// </summary>
    public sealed class ResultState
    {
        public required SoftCurrency softCurrency;
        public required HardCurrency hardCurrency;
        public required BaseCueCharge cueCharge;
    }

    public sealed class SoftCurrency
    {
        public long amount;
    }

    public sealed class HardCurrency
    {
        public long amount;
    }

    /// <summary>
    /// Carries the key of its cue, unlike BaseCharge, which sits inside a Cue that already has one.
    /// </summary>
    public abstract class BaseCueCharge
    {
        /// <summary>Of the cue.</summary>
        public required string key;
    }

    public sealed class ConsumableCueCharge : BaseCueCharge
    {
        public bool isAutoChargeUp;
        public int leftChargesCount;
    }

    public sealed class UnlimitedCueCharge : BaseCueCharge;

    public sealed class Assistant
    {
        public required string key;
    }

    public sealed class Seasons
    {
        public string? assistantKey;
    }

    /// <summary>
    /// The numbers are written out, so moving a name does not change its value. Default is zero, so
    /// a context whose reason was not set reads as Default.
    /// </summary>
    public enum FinishReason
    {
        Default = 0,
        EightBallPocketed = 1,
        Disconnected = 2,
        Forfeit = 3,
        EightBallWithCueBallPocketed = 4,
        EightAndCueBallPocketedLastHit = 5,
        EightBallPocketedWrongPocketLastHit = 6,
    }
}

public sealed class MatchResultServerContext
{
    public required ParticipantReward playerReward;
    public required ParticipantReward opponentReward;

    /// <summary>
    /// The plain numbers are zero when nothing is due, while a nullable reward is left null when
    /// that kind was not given.
    /// </summary>
    public sealed class ParticipantReward
    {
        public long softCurrencyReward;
        public long softCurrencyBonus;
        /// <summary>
        /// Signed, so a match can also take points away; the bonus has a field of its own and is
        /// not part of this one by type.
        /// </summary>
        public int clubPointsDiff;
        public int clubPointsBonus;
        public AssistantPointsReward? assistantPointsReward;
        public SlotReward? slotReward;
        public AdditionalReward? additionalReward;
        public SeasonTokensReward? seasonTokens;
        public AccountProgressReward? accountProgressReward;
    }

    public sealed class AssistantPointsReward
    {
        public required string assistantKey;
        public int pointsDiff;
    }

    public sealed class SlotReward
    {
        public required string presetKey;

        /// <summary>Else no slot was free, and the loot box waits beside them.</summary>
        public bool inSlot;
    }

    public sealed class AdditionalReward
    {
        public required IAppliedGood appliedGood;
    }

    public sealed class SeasonTokensReward
    {
        public int count;
        public Multiplier multiplier;
    }

    public sealed class AccountProgressReward
    {
        public AccountProgressAppliedGood? appliedGood;

        /// <summary>
        /// Worked out on each read, so it cannot disagree with appliedGood. The reward object can
        /// exist without a good, and this is then false.
        /// </summary>
        public bool hasReward => appliedGood != null;
    }
}

public sealed class MatchStartServerContext
{
    public required string matchId;
    public required PlayerDeck playerDeck;
    public required BotOpponentParticipant opponentParticipant;
    /// <summary>
    /// The player has the first turn when this equals firstTurnParticipantIndex: 1 and 1 give it to
    /// the player, 1 and 0 to the opponent.
    /// </summary>
    public int playerParticipantIndex;
    public int firstTurnParticipantIndex;
    /// <summary>
    /// A seed stands in for the ball positions: the same generator making the same draws gives the
    /// same table. Changing the number or order of draws changes the layout for a given seed.
    /// </summary>
    public int prepareTableRandomSeed;

    public sealed class PlayerDeck
    {
        public PlayerAssistant? playerAssistant;
        public required CueLevelSpecification cueLevelSpecification;
        public string? coreParametersBoosterKey;
    }

    public sealed class PlayerAssistant
    {
        public required string assistantKey;
        public bool isEnoughCharge;
    }
}
