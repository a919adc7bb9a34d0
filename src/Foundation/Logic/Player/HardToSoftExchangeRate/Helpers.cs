namespace Common.Logic.Player.HardToSoftExchangeRate;

public static class Helpers
{
    /// <summary>So much soft currency costs so much hard currency.</summary>
    public class SoftPrice
    {
        public long softAmount;
        public long hardAmount;
    }

    /// <summary>
    /// The price of a missing amount, at the rate of the smallest pack that covers it. Sorts the prices. Every step
    /// rounds as decimal does, because the server must come to the same price.
    /// </summary>
    public static long GetExchangePrice(SoftPrice[] prices, long softAmount)
    {
        if (prices.Length == 0)
            throw new ArgumentException("prices are empty", nameof(prices));

        Array.Sort(prices, (a, b) => a.softAmount.CompareTo(b.softAmount));
        var price = Array.Find(prices, price => price.softAmount >= softAmount) ?? prices[^1];
        var rate = (decimal)price.softAmount / price.hardAmount;
        return (long)decimal.Ceiling(softAmount / rate);
    }
}
