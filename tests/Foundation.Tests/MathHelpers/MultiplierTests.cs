/*
 * Covers a decimal multiplier that carries its own rounding rule, how two of them combine, and how
 * they compare.
 */
using QuarnMobile.MathHelpers;
using static QuarnMobile.MathHelpers.Multiplier;

namespace Foundation.Tests.MathHelpers;

public class MultiplierTests
{
    /// <summary>
    /// Basic rounds halves away from zero, so 2.5 gives 3 and -2.5 gives -3. None turns 4.5 into 4.
    /// </summary>
    [Theory]
    [InlineData(5, 0.5, Round.Basic, 3)]
    [InlineData(-5, 0.5, Round.Basic, -3)]
    [InlineData(10, 1.01, Round.Ceiling, 11)]
    [InlineData(10, 1.01, Round.Floor, 10)]
    [InlineData(3, 1.5, Round.None, 4)]
    public void ProductFollowsTheRule(int amount, double factor, Round round, int expected)
    {
        Assert.Equal(expected, new Multiplier(factor, round).ApplyTo(amount));
        Assert.Equal(expected, new Multiplier(factor, round).ApplyTo((long)amount));
    }

    [Fact]
    public void BonusesAddUp()
    {
        // Only the parts relative to 1 are added: +0.2 and -0.5 make 0.7. Below, 0.2 and 0.5 would
        // make -0.3, and a negative multiplier is refused.
        Assert.Equal(0.7m, Add(new(1.2m, Round.None), new(0.5m, Round.None), Round.Floor).value);
        var exception = Assert.Throws<MultiplierException>(() => Add(new(0.2m, Round.None), new(0.5m, Round.None), Round.None));
        Assert.Equal(-0.3m, exception.Data["Value"]);
        Assert.Equal(25m, new Multiplier(1.25f, Round.None).ToAddedPercent());
    }

    [Fact]
    public void OperatorComparesTheRuleToo()
    {
        var basic = new Multiplier(1.5m, Round.Basic);
        var floor = new Multiplier(1.50m, Round.Floor);
        // Equals and the hash code look at the value alone, so both would be one dictionary key;
        // == also compares the rule.
        Assert.True(basic.Equals(floor) && basic.GetHashCode() == floor.GetHashCode());
        Assert.True(basic != floor && basic == new Multiplier(1.50m, Round.Basic));
        Assert.Equal("1.50", floor.ToString());
    }
}
