namespace Common.Core.Pool8Match.Participant.SoftCurrency;

public interface IEvents
{
    event Action<long>? onAmountAdded;

    /// <summary>Comes with the change, which is negative.</summary>
    event Action<long>? onAmountSubtracted;
}
