/*
 * Reports a finished club match from the client to the server. The outcome, the finish reason and
 * the potted balls sum it up, while playerParticipant gives the detail: the actions that bear on
 * cue charges, the moves with their attempts, and the state at the end. Of the opponent only the
 * active assistant is told.
 */
using Common.DataTypes;

namespace Common.GameplayProtocols.Player.ClubMatch;

/// <summary>How the client says a match went that it simulated itself.</summary>
public sealed class MatchResultClientContext
{
    public bool isWin;
    public required Participant playerParticipant;
    /// <summary>
    /// Null when no assistant was active on that side.
    /// </summary>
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
        /// Order matters here: a charge-up before a hit is not the same history as one after it.
        /// </summary>
        public required IHistoryTriggerAction[] historyTriggerActions;
        public required List<ParticipantMove> movesHistory;
        public required ResultState resultState;
    }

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
    /// One turn of the player. Its number also counts the opponent's turns, so it is not an index
    /// into movesHistory.
    /// </summary>
    public sealed class ParticipantMove
    {
        /// <summary>Number of the turn, over both participants.</summary>
        public int order;

        public required List<Attempt> attempts;
    }

    /// <summary>
    /// One shot, with the cue used, the balls pocketed, the kind of fall and the trick shots made.
    /// </summary>
    public sealed class Attempt
    {
        public required string cueKey;
        public required PocketedBalls pocketedBalls;
        public FallReason fall;
        public required List<TrickShot> trickShots;
    }

    public sealed class PocketedBalls
    {
        /// <summary>
        /// Holds ball indexes, not a count; its length gives the number of balls rightly pocketed
        /// in this shot.
        /// </summary>
        public required List<int> rightPocketedBallsIndexes;
        public required List<int> wrongPocketedBallsIndexes;
    }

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
    /// The derived type says whether charges are counted; leftChargesCount exists only on the
    /// consumable one.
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
    /// Values are fixed by hand, so a new reason should take an unused number and leave the others
    /// as they are.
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
