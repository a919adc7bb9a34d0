namespace Common.Core.Pool8Match.Participant.HardCurrency;

/// <summary>Amounts are above zero.</summary>
public interface IController
{
    void Add(long amount);

    void Subtract(long amount);
}
