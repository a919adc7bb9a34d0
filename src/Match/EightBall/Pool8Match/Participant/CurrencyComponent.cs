namespace Common.Core.Pool8Match.Participant;

/// <summary>A balance that never falls below zero. The match's copy: the server learns of the spending afterwards.</summary>
public abstract class CurrencyComponent(string name, Context.Participant.Currency currency)
{
    public event Action<long>? onAmountAdded;

    /// <summary>Comes with the change, which is negative.</summary>
    public event Action<long>? onAmountSubtracted;

    public long amount => currency.amount;

    public void Add(long amount) => Change(amount > 0
        ? amount
        : throw new InvalidOperationException($"{name}: adding value should be greater than zero"));

    public void Subtract(long amount) => Change(amount > 0
        ? -amount
        : throw new InvalidOperationException($"{name}: subtracting value should be greater than zero"));

    private void Change(long delta)
    {
        if (amount + delta < 0)
            throw new InvalidOperationException($"{name}: invalid change value")
            {
                Data = { ["CurrentAmount"] = amount, ["Delta"] = delta },
            };

        currency.amount += delta;
        (delta > 0 ? onAmountAdded : onAmountSubtracted)?.Invoke(delta);
    }
}
