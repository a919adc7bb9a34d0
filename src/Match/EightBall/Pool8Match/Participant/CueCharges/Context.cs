/*
 * Holds the state of a cue's charge, whose class decides whether shots are counted:
 * ConsumableCharge has the numbers, UnlimitedCharge needs none.
 */
namespace Common.Core.Pool8Match.Participant.CueCharges;

public class Context
{
    public BaseCharge? charge;

    public abstract class BaseCharge;

    public sealed class ConsumableCharge : BaseCharge
    {
        public bool isAutoChargeUp;
        public int currentChargesCount;
        public long chargeUpSoftCurrencyPrice;
        public int maxChargesCount;
    }

    public sealed class UnlimitedCharge : BaseCharge;
}
