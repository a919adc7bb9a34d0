/*
 * Holds tokens for watched ads until a feature spends them. Both ways of adding compare with held
 * and recently spent tokens, accept only placements that some IPaysForAds feature names, and end
 * in Add, which stores, pushes and raises AdWatched. SpendToken moves the oldest token of a
 * placement from held to spent, where it still serves to recognise repeats.
 */
using System.Text.Json.Serialization;
using Common.GameplayProtocols.Player.AdCurrency;
using QuarnMobile.Serialization;

namespace LocalServer.Features;

/// <summary>A feature that pays for watched ads. Tokens of any other placement are refused.</summary>
public interface IPaysForAds
{
    IEnumerable<string> placementIds { get; }
}

public sealed record AdWatched(string placementId);

/// <summary>A watched ad is a token, which pays exactly once and never expires.</summary>
[StoredAs("AdTokens")]
public sealed class AdCurrency : Feature<AdCurrency.State>, IServes<IServer>
{
    /// <summary>
    /// How many spent tokens are remembered; older ones are forgotten so that the state stays
    /// small.
    /// </summary>
    private const int KeptSpent = 1000;

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.adCurrency = new() { adRewardsMap = state.held.ToDictionary(ad => ad.token, ad => ad.placementId) };

    public void AddRewardToken(string rewardToken, string placementId)
    {
        // Checked first, so that a repeated token gets its own exception and not the general
        // refusal.
        if (CollectKnown().Contains(rewardToken))
            throw new RewardTokenIsAlreadyAddedException();
        Require(IsValid(rewardToken, placementId), "Nothing is paid for this ad");
        Add(new() { [rewardToken] = placementId });
    }

    public void TryAddRewardTokens(Dictionary<string, string> rewardTokens)
    {
        var known = CollectKnown();
        // A batch skips what it can't take instead of failing: of three ads, one known and one for
        // a placement nobody pays for, only the third is added.
        Add(rewardTokens.Where(ad => !known.Contains(ad.Key) && IsValid(ad.Key, ad.Value)).ToDictionary());
    }

    internal bool HasToken(string placementId) => state.held.Exists(ad => ad.placementId == placementId);

    internal void SpendToken(string placementId)
    {
        // Throws when no token is held for the placement, so HasToken has to be true beforehand.
        var oldest = state.held.First(ad => ad.placementId == placementId);
        state.held.Remove(oldest);
        // Appended at the end, so TakeLast drops the oldest.
        state.spent = [.. state.spent.Append(oldest.token).TakeLast(KeptSpent)];
        client.ConsumeRewardToken(oldest.token);
    }

    private HashSet<string> CollectKnown() => [.. state.spent, .. state.held.Select(ad => ad.token)];

    private bool IsValid(string token, string placementId) =>
        !string.IsNullOrEmpty(token) && account.All<IPaysForAds>().Any(feature => feature.placementIds.Contains(placementId));

    private void Add(Dictionary<string, string> ads)
    {
        if (ads.Count == 0)
            return;
        // Stored before the events below, so a listener already finds the token held.
        state.held.AddRange(ads.Select(ad => new Ad(ad.Key, ad.Value)));
        client.AddRewardTokens(ads);
        // One event for each ad, even when several share a placement.
        foreach (var placementId in ads.Values)
            Raise(new AdWatched(placementId));
    }

    public sealed record Ad(string token, string placementId);

    public sealed class State
    {
        /// <summary>Oldest first.</summary>
        public List<Ad> held = [];

        /// <summary>The newest of them, since the client sends again what may have been lost on the way.</summary>
        [JsonPropertyName("known")]
        public List<string> spent = [];
    }
}
