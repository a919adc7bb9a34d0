using static Common.Logic.Player.HardToSoftExchangeRate.Helpers;

namespace Common.Core.Components.CurrencyExchange;

public interface IModel
{
    /// <summary>What a missing amount of soft currency costs in hard currency.</summary>
    long GetHardPrice(long softAmount);
}

public sealed class Component(SoftPrice[] exchangeSoftPrices) : IModel
{
    public IModel model => this;

    public long GetHardPrice(long softAmount) => GetExchangePrice(exchangeSoftPrices, softAmount);
}
