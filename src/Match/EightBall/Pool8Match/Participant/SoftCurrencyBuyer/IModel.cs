namespace Common.Core.Pool8Match.Participant.SoftCurrencyBuyer;

public interface IModel
{
    /// <summary>What an amount of soft currency costs in hard currency.</summary>
    long GetPrice(long amount);
}
