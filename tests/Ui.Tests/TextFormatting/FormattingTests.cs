/*
 * Pins down the exact texts that the formatters give for numbers, times, signs, prices and rich
 * text tags. The class serves as its own ITimePostfixes, so the time tests don't depend on a
 * language. The last test goes both ways: TextBuilder writes tags, and the engine's Text has to
 * read them.
 */
using System.Text;
using Orvex;
using QuarnMobile.Letterforge.Helpers;
using QuarnMobile.MathHelpers;
using TextFormatting;

namespace Ui.Tests.TextFormatting;

public class FormattingTests : ITimePostfixes
{
    public string days => "d";
    public string hours => "h";
    public string minutes => "m";
    public string seconds => "s";

    /// <summary>
    /// Up to 99 999 the digits are grouped by spaces; from 100 000 on a unit is used. Digits are
    /// cut, not rounded, so 999 999 gives 999.9K and not 1000K. An exact multiple has no decimals,
    /// while 100 001 keeps its zero as 100.0K to show that something was cut. T is the last unit,
    /// so larger values simply grow in front of it.
    /// </summary>
    [Theory]
    [InlineData(-5000, "-5000")]
    [InlineData(999, "999")]
    [InlineData(1000, "1 000")]
    [InlineData(12345, "12 345")]
    [InlineData(99_999, "99 999")]
    [InlineData(100_000, "100K")]
    [InlineData(100_001, "100.0K")]
    [InlineData(999_999, "999.9K")]
    [InlineData(1_000_000, "1M")]
    [InlineData(1_000_001, "1.000M")]
    [InlineData(1_200_000, "1.200M")]
    [InlineData(12_345_678, "12.34M")]
    [InlineData(999_999_999, "999.9M")]
    [InlineData(1_500_000_000, "1.500B")]
    [InlineData(1_000_000_000_000, "1T")]
    [InlineData(1_500_000_000_000_000, "1500T")]
    [InlineData(long.MaxValue, "9223372T")]
    public void NumbersAreCutAndNeverLookRounderThanTheyAre(long value, string expected) => Assert.Equal(expected, Shortening.Perform(value));

    /// <summary>
    /// Only the unit right after the largest may follow, and it is left out when zero: 1 day and 59
    /// minutes has 0 hours and gives "1d". Zero and negative times give an empty text.
    /// </summary>
    [Theory]
    [InlineData("2.05:00:00", "2d 5h")]
    [InlineData("1.00:59:00", "1d")]
    [InlineData("03:00:05", "3h")]
    [InlineData("00:00:45", "45s")]
    [InlineData("00:00:00", "")]
    [InlineData("-01:00:00", "")]
    public void TimesShowTheLargestUnitAndTheNext(string time, string expected)
        => Assert.Equal(expected, TimeHelpers.FormatWithTwoNumbers(TimeSpan.Parse(time), this, new StringBuilder()));

    [Fact]
    public void SignsStandWhereTheyBelong()
    {
        Assert.Equal("+3%", NumberHelpers.FormatWithSigns(3, Sign.Plus, Sign.Percent));
        Assert.Equal("1 500/100K", NumberHelpers.FormatFractionalNumber(1500, 100_000));
        // A range with equal ends shrinks to one number.
        Assert.Equal(("5", "1 000-250K"), (NumberHelpers.FormatRange(5, 5), NumberHelpers.FormatRange(1000, 250_000)));
        Assert.Equal("x1.50", NumberHelpers.FormatWithSign(new Multiplier(1.50m, Multiplier.Round.None), Sign.Multiply, Position.Prefix));
        // Only the part above one counts: (1.25 - 1) × 100 = 25.
        Assert.Equal("25", NumberHelpers.GetAddedPercent(new Multiplier(1.25m, Multiplier.Round.None)));
        Assert.Equal("-1 234 567", NumberHelpers.FormatWithSpaceSeparator(-1_234_567));
        Assert.Equal("1 500 <sprite name=Soft>", CurrencyHelpers.FormatPrice(Currency.Soft, Position.Postfix, 1500));
    }

    /// The engine's own reader has to understand what the builder writes.
    [Fact]
    public void TagsAreReadAsWritten()
    {
        var engine = new Engine();
        // The keys must equal the names inside the tags, "Hard" and "EpicCardsGradient".
        engine.textAssets.icons["Hard"] = new TextIcon(new Sprite(new(1), (_, _, _) => { }));
        engine.textAssets.gradients["EpicCardsGradient"] = CornerColors.Vertical(Color.White, Color.Black);
        // Each later call wraps what is there already, so the gradient ends up innermost and the
        // size outermost.
        var built = new TextBuilder("ab").AddSprite(SpriteNames.Hard, Position.Postfix, true).ApplyGradient(GradientNames.EpicCards)
            .Color(Color.Hex(0x12ABEF)).ForbidBreaks().SetSize(50).Build();
        Assert.Equal("<size=50%><nobr><color=#12ABEF><gradient=EpicCardsGradient>ab <sprite name=Hard></gradient></color></nobr></size>", built);
        var text = new SceneObject("text").AddComponent<Text>();
        text.text = built;
        // Counted are a, b, the space and the sprite; the tags add nothing.
        Assert.Equal(4, text.letterCount);
    }
}
