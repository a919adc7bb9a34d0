/*
 * Tracks one show of an ad from its request to its end. The state leaves NotShownYet once, for
 * ShowingFailed or Shown, and from Shown it can only go on to Hidden. Details such as the network
 * are written after the move is accepted.
 */
namespace QuarnMobile.AdMerra.RewardedAd;

public enum AdState { NotShownYet = 0, ShowingFailed = 1, Shown = 2, Hidden = 3 }

/// <summary>One show. A callback out of order is refused and changes nothing.</summary>
internal sealed class Ad(string placementId, DateTime startUtc)
{
    public string placementId { get; } = placementId;
    public string analyticsId { get; } = Guid.Guid.Generate();
    public AdState adState { get; private set; }
    public string? network { get; private set; }
    public TimeSpan watchTime { get; private set; }
    public string? rewardToken { get; private set; }
    public AdDisplayFailedException? showingFailedException { get; private set; }

    public void SetWindowShown(string network)
    {
        Move(AdState.NotShownYet, AdState.Shown);
        this.network = network;
    }

    public void SetAdShowingFailed(AdDisplayFailedException exception)
    {
        Move(AdState.NotShownYet, AdState.ShowingFailed);
        showingFailedException = exception;
    }

    /// <summary>
    /// Counts from startUtc, so the wait for the window is included: a start at 12:00:00 hidden at
    /// 12:00:12 gives 12 seconds.
    /// </summary>
    public void SetWindowHidden(DateTime utcNow)
    {
        Move(AdState.Shown, AdState.Hidden);
        watchTime = utcNow - startUtc;
    }

    /// <summary>A show that has not been on the screen claims no reward.</summary>
    public void SetRewardToken(string token)
    {
        if (adState is AdState.Shown or AdState.Hidden)
            rewardToken = token;
    }

    /// <summary>
    /// Throws before assigning, so callers must run it ahead of their own writes.
    /// </summary>
    private void Move(AdState required, AdState next) => adState = adState == required ? next : throw new WrongWindowStateException(required, adState);
}
