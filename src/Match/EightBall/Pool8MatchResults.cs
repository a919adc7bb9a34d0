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
