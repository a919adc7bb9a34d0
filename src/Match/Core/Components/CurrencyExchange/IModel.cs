namespace Common.Core.Components.CurrencyExchange;

public interface IModel
{
    /// <summary>What a missing amount of soft currency costs in hard currency.</summary>
    long GetHardPrice(long softAmount);
}
