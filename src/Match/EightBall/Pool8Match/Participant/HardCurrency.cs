namespace Common.Core.Pool8Match.Participant.HardCurrency;

public interface IModel
{
    long amount { get; }
}

/// <summary>Amounts are above zero.</summary>
public interface IController
{
    void Add(long amount);

    void Subtract(long amount);
}

public interface IEvents
{
    event Action<long>? onAmountAdded;

    /// <summary>Comes with the change, which is negative.</summary>
    event Action<long>? onAmountSubtracted;
}

public sealed class ParticipantComponent(Context.Participant.HardCurrency currency)
    : CurrencyComponent("HardCurrency", currency), IModel, IController, IEvents;
