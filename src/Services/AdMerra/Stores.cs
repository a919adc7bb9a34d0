using QuarnMobile.AdMerra.RewardedAd.Analytics;

namespace QuarnMobile.AdMerra;

/// <summary>Keeps the proofs of watched ads until the server has credited them.</summary>
public interface IStorage
{
    /// <summary>The placement of each token.</summary>
    IReadOnlyDictionary<string, string> rewardTokens { get; }

    void AddReward(string rewardToken, string placementId);
}

public interface IAnalyticsEventQueue
{
    void EnqueueEvent(BaseEvent record);
}
