/*
 * Checks which banner a promotions channel shows as banners switch on and off and time passes.
 * Time moves through After, which ticks the channel and returns the banner shown then; Banner.Set
 * changes availability without a tick.
 */
using Client.Promotions;
using Client.Ui.Views.Promotions;
using Client.ViewConfigs;

namespace Models.Tests.Promotions;

public class PromotionsChannelTests
{
    private readonly Banner _first = new(weight: 10);
    private readonly Banner _second = new(weight: 10);
    private readonly Banner _weightless = new(weight: 0);
    private readonly PromotionsChannel _channel;
    private int _changes;

    public PromotionsChannelTests()
    {
        _first.Set(true);
        _channel = new([_first, _second, _weightless], new Random(1));
        // Subscribed after construction, so the first choice of _first is not counted.
        _channel.onPromotionChanged += () => _changes++;
    }

    [Fact]
    public void BannersTakeTurnsOnceTheirTimeIsOver()
    {
        Assert.Same(_first, After(seconds: 60));
        _second.Set(true);
        _weightless.Set(true);
        Assert.Equal(0, _changes);

        // The 60 seconds already spent let _second in at a tick of 0. It survives 6 seconds and
        // yields at 6.1. _weightless is active but gets no turn, and the two repeats of _second
        // make five results but four changes.
        Assert.Equal([_second, _second, _first, _second, _first], new[] { 0, 6, .1, 7, 7 }.Select(After));
        Assert.Equal(4, _changes);
    }

    [Fact]
    public void TheShownBannerGivesWayAtOnceAndOnlyItsChangesCount()
    {
        _second.Set(true);
        _first.Set(false);
        Assert.Equal((_second, 1), (_channel.activePromotion, _changes));

        _first.Set(true);
        _first.Set(true);
        _first.Set(false);
        Assert.Equal(1, _changes);
        // Refreshing the shown banner counts as a change even though it stays; the same on the
        // hidden _first did not.
        _second.Set(true);
        Assert.Equal((_second, 2), (_channel.activePromotion, _changes));

        _second.Set(false);
        Assert.Equal((null, 3), (_channel.activePromotion, _changes));
    }

    private object? After(double seconds)
    {
        _channel.Tick(TimeSpan.FromSeconds(seconds));
        return _channel.activePromotion;
    }

    private sealed class Banner(int weight) : BasePromotionProvider(new BasePromotion { weight = weight })
    {
        public void Set(bool isActive) => Refresh(isActive);

        public override BasePromotionView GetView() => new SoftCurrencyAdPromotionView();
    }
}
