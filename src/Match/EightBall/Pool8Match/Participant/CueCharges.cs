/*
 * Keeps count of the shots a cue has left, and refills it for soft currency. ParticipantComponent
 * implements all the interfaces over one shared Context, so a change made through one shows in the
 * others. ConsumeCharge takes charges away; ChargeUp pays first and then fills up, either on
 * request or from SetAutoChargeUp. Ask IsConsumableCharge first, since the other methods throw for
 * any other kind of charge.
 */
namespace Common.Core.Pool8Match.Participant.CueCharges;

public class Context
{
    /// <summary>
    /// The class of the object tells whether the cue can run empty.
    /// </summary>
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

public interface IModel
{
    /// <summary>All other members need a cue that can run empty.</summary>
    bool IsConsumableCharge();

    int GetCurrentChargesCount();

    int GetMaxChargesCount();

    bool IsAutoChargeUp();

    long GetChargeUpSoftCurrencyPrice();

    /// <summary>Empty, affordable, and the participant wants it.</summary>
    bool CanAutoChargeUp();
}

public interface IEvents
{
    event Action? onChargeUp;
    event Action? onAutoChargeUpChanged;
}

public interface IChargeUpController
{
    /// <param name="exchangeEnabled">Missing soft currency is bought for hard.</param>
    void ChargeUp(bool exchangeEnabled);
}

public interface IConsumeChargeController
{
    void ConsumeCharge();
}

public interface ISetAutoChargeUpController
{
    /// <summary>Switched on, it charges an empty cue at once.</summary>
    void SetAutoChargeUp(bool isAutoChargeUp);
}

public sealed class ParticipantComponent(
    Context context,
    SoftCurrencyBuyer.IController softCurrencyBuyerController,
    SoftCurrency.IModel softCurrencyModel,
    SoftCurrency.IController softCurrencyController)
    : IModel, IConsumeChargeController, ISetAutoChargeUpController, IChargeUpController, IEvents
{
    public event Action? onChargeUp;
    public event Action? onAutoChargeUpChanged;

    /// <summary>
    /// Throws for an unlimited cue and for null alike.
    /// </summary>
    private Context.ConsumableCharge charge => context.charge as Context.ConsumableCharge
        ?? throw new InvalidOperationException("Invalid Cue Charge Type");

    public bool IsConsumableCharge() => context.charge is Context.ConsumableCharge;

    public int GetCurrentChargesCount() => charge.currentChargesCount;

    public int GetMaxChargesCount() => charge.maxChargesCount;

    public bool IsAutoChargeUp() => charge.isAutoChargeUp;

    public long GetChargeUpSoftCurrencyPrice() => charge.chargeUpSoftCurrencyPrice;

    /// <summary>
    /// Looks at soft currency alone and ignores what could be bought for hard. With a price of 300,
    /// an amount of 300 is enough and 299 is not.
    /// </summary>
    public bool CanAutoChargeUp() =>
        charge is { isAutoChargeUp: true, currentChargesCount: 0 } && softCurrencyModel.amount >= charge.chargeUpSoftCurrencyPrice;

    /// <summary>
    /// The price is the same however many charges are left: a cue at 49 of 50 costs as much as an
    /// empty one. A full cue throws before anything is paid.
    /// </summary>
    public void ChargeUp(bool exchangeEnabled)
    {
        if (charge.currentChargesCount >= charge.maxChargesCount)
            throw new InvalidOperationException("CueCharges is max");

        // Must come before the refill: if paying throws, the count stays as it was and no event is
        // raised.
        Pay(charge.chargeUpSoftCurrencyPrice, exchangeEnabled);
        charge.currentChargesCount = charge.maxChargesCount;
        onChargeUp?.Invoke();
    }

    public void ConsumeCharge()
    {
        // Keeps the count from going below zero.
        if (charge.currentChargesCount == 0)
            throw new InvalidOperationException("CurrentChargesCount is empty");
        // Raises no event and starts no refill, even when the last charge goes and auto charge-up
        // is on; the caller has to see to that.
        charge.currentChargesCount--;
    }

    public void SetAutoChargeUp(bool isAutoChargeUp)
    {
        // Setting the value it already has is an error, so callers compare with IsAutoChargeUp
        // first.
        if (charge.isAutoChargeUp == isAutoChargeUp)
            throw new InvalidOperationException("AutoChargeUp already set") { Data = { ["IsAutoChargeUp"] = isAutoChargeUp } };

        charge.isAutoChargeUp = isAutoChargeUp;
        // Listeners hear of the switch before a refill raises onChargeUp.
        onAutoChargeUpChanged?.Invoke();
        // Reached when switching off too, but CanAutoChargeUp is then false. No exchange is
        // needed, as the check has just found enough soft currency.
        if (CanAutoChargeUp())
            ChargeUp(false);
    }

    private void Pay(long price, bool exchangeEnabled)
    {
        // A free refill touches neither the buyer nor the currency.
        if (price <= 0)
            return;
        // Buys just the missing part: at a price of 300 with 120 in hand it asks for 180. Without
        // the exchange, Subtract gets the full price even if the amount is too small.
        if (softCurrencyModel.amount < price && exchangeEnabled)
            softCurrencyBuyerController.Buy(price - softCurrencyModel.amount);
        softCurrencyController.Subtract(price);
    }
}
