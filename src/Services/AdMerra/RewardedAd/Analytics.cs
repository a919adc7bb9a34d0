/*
 * Records what happens to rewarded ads: failed loads, starts, ends, revenue and tokens. The
 * records of an end copy their values from the Ad when built, so later changes to it don't reach
 * them, and the Ad must have its outcome by then. The others are filled by their creator through
 * required fields.
 */
namespace QuarnMobile.AdMerra.RewardedAd.Analytics;

public sealed class AdLoadingFailedEvent : BaseEvent
{
    public required AdLoadFailedException exception;
}

public sealed class AdDisplayedEvent : BaseEvent
{
    public required string analyticsAdId;
    public required string placementId;
}

/// <summary>The end of a show.</summary>
public abstract class AdEndedEvent : BaseEvent
{
    public string analyticsAdId;
    public string placementId;
    /// <summary>
    /// Null when the window never came up, since only SetWindowShown gives the Ad a network.
    /// </summary>
    public string? network;

    private protected AdEndedEvent(Ad ad) => (analyticsAdId, placementId, network) = (ad.analyticsId, ad.placementId, ad.network);
}

public sealed class AdFailedToDisplayedEvent : AdEndedEvent
{
    public AdDisplayFailedException exception;

    internal AdFailedToDisplayedEvent(Ad ad) : base(ad) => exception = ad.showingFailedException!;
}

public sealed class AdHiddenWithRewardEvent : AdEndedEvent
{
    public TimeSpan watchTime;
    public string rewardToken;

    /// <summary>
    /// Needs a token on the Ad: the ! only quiets the compiler and checks nothing at run time.
    /// </summary>
    internal AdHiddenWithRewardEvent(Ad ad) : base(ad) => (watchTime, rewardToken) = (ad.watchTime, ad.rewardToken!);
}

public sealed class AdHiddenWithoutRewardEvent : AdEndedEvent
{
    public TimeSpan watchTime;
    public Exception exception;

    internal AdHiddenWithoutRewardEvent(Ad ad, Exception exception) : base(ad) => (watchTime, this.exception) = (ad.watchTime, exception);
}

public sealed class AdRevenuePaidEvent : BaseEvent
{
    public required string placementId;
    public required string network;
    public required double revenue;
    public required string revenuePrecision;
    public required string currencyType;
}

public sealed class RewardTokenReceived : BaseEvent
{
    public required string placementId;
    public required string network;
    public required string rewardToken;
}
