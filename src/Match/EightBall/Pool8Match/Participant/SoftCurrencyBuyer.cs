using static Common.Logic.Player.HardToSoftExchangeRate.Helpers;

namespace Common.Core.Pool8Match.Participant.SoftCurrencyBuyer;

public interface IModel
{
    /// <summary>What an amount of soft currency costs in hard currency.</summary>
    long GetPrice(long amount);
}

public interface IController
{
    /// <summary>Exchanges hard currency for an amount of soft currency, and returns the price paid.</summary>
    long Buy(long amount);
}

/// <param name="sales">None for a side that never buys.</param>
public sealed class ParticipantComponent(
    Context.Participant.SoftCurrencyBuyer? sales,
    HardCurrency.IController hardCurrencyController,
    SoftCurrency.IController softCurrencyController) : IModel, IController
{
    public long GetPrice(long amount) => GetExchangePrice(
        [.. sales!.softSales.Select(sale => new SoftPrice { softAmount = sale.rewardAmount, hardAmount = sale.hardCurrencyPrice })],
        amount);

    public long Buy(long amount)
    {
        if (amount <= 0)
            throw new InvalidOperationException("Amount cannot be less than or equal to zero");

        var price = GetPrice(amount);
        hardCurrencyController.Subtract(price);
        softCurrencyController.Add(amount);
        return price;
    }
}
