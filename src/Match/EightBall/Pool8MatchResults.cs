using Common.Core.Pool8Match.Participant.HistoryTriggerActionsRepository;
using Common.DataTypes;

namespace Client.Core;

public class Pool8MatchResults
{
    public const int NoWinner = -1;

    public int winnerPlayerIndex = NoWinner;

    /// <summary>The winner broke and never left the table.</summary>
    public bool isClearTable;
    public MatchFinishReason finishReason;

    /// <summary>By participant index.</summary>
    public Participant[] participants = [];

    public class Participant
    {
        public IHistoryTriggerAction[] historyTriggerActions = [];
        public List<ParticipantMove> moves = [];
        public ResultState resultState = null!;

        public class ResultState
        {
            public SoftCurrency softCurrency = null!;
            public HardCurrency hardCurrency = null!;
            public BaseCueCharge cueCharge = null!;
        }

        public class SoftCurrency
        {
            public long amount;
        }

        public class HardCurrency
        {
            public long amount;
        }

        public abstract class BaseCueCharge
        {
            /// <summary>The cue's.</summary>
            public string key = null!;
        }

        public sealed class ConsumableCueCharge : BaseCueCharge
        {
            public bool isAutoChargeUp;
            public int leftChargesCount;
        }

        public sealed class UnlimitedCueCharge : BaseCueCharge;
    }
}

public class ParticipantMovesHistory
{
    public List<ParticipantMove> moves = [];
}

/// <summary>One turn of a participant, with all shots of it.</summary>
public class ParticipantMove
{
    /// <summary>Counts the turns of the whole match from 0.</summary>
    public int order;
    public List<Attempt> attempts = [];

    /// <summary>A shot, or a turn that ran out of time.</summary>
    public class Attempt
    {
        public string cueKey = "";
        public PocketedBalls pocketedBalls = null!;
        public FallReason fall;
        public List<TrickShot> trickShots = [];
    }

    /// <summary>In the order in which they dropped.</summary>
    public class PocketedBalls
    {
        public List<BallType> rightPocketedBalls = [];
        public List<BallType> wrongPocketedBalls = [];
    }
}
