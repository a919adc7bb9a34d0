namespace QuarnMobile.AdMerra.RewardedAd.Analytics;

/// <summary>What happened to an advertisement, kept on the device until it is reported.</summary>
public abstract class BaseEvent
{
    public DateTime creationUtc;
}
