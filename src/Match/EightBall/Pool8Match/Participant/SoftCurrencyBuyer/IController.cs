namespace Common.Core.Pool8Match.Participant.SoftCurrencyBuyer;

public interface IController
{
    /// <summary>Exchanges hard currency for an amount of soft currency, and returns the price paid.</summary>
    long Buy(long amount);
}
