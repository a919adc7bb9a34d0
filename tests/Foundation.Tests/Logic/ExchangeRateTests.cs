/*
 * Verifies the price in hard currency for a missing amount of soft currency, derived from an
 * unsorted list of packs.
 */
using Common.Logic.Player.HardToSoftExchangeRate;

namespace Foundation.Tests.Logic;

public class ExchangeRateTests
{
    /// <summary>
    /// The chosen pack sets a rate and the result is rounded up: 250 at 10 per 1000 is 2.5, so 3.
    /// Beyond the largest pack its rate still applies: 30000 × 160 / 20000 = 240.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    [InlineData(250, 3)]
    [InlineData(1000, 10)]
    [InlineData(3000, 27)]
    [InlineData(30000, 240)]
    public void MissingSoftCurrencyIsPricedByTheSmallestPackThatCoversIt(long softAmount, long hardAmount)
    {
        Helpers.SoftPrice[] prices =
        [
            new() { softAmount = 20000, hardAmount = 160 },
            new() { softAmount = 1000, hardAmount = 10 },
            new() { softAmount = 5000, hardAmount = 45 },
        ];
        Assert.Equal(hardAmount, Helpers.GetExchangePrice(prices, softAmount));
    }

    [Fact]
    public void NoPricesAreAnError() =>
        Assert.Equal("prices", Assert.Throws<ArgumentException>(() => Helpers.GetExchangePrice([], 1)).ParamName);
}
