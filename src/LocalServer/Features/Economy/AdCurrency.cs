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
    private const int KnownTokens = 1000;

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.adCurrency = new() { adRewardsMap = state.held.ToDictionary(ad => ad.token, ad => ad.placementId) };

    public void AddRewardToken(string rewardToken, string placementId)
    {
        if (state.known.Contains(rewardToken))
            throw new RewardTokenIsAlreadyAddedException();
        Require(IsValid(rewardToken, placementId), "Nothing is paid for this ad");
        Add(new() { [rewardToken] = placementId });
    }

    public void TryAddRewardTokens(Dictionary<string, string> rewardTokens) =>
        Add(rewardTokens.Where(ad => !state.known.Contains(ad.Key) && IsValid(ad.Key, ad.Value)).ToDictionary());

    internal bool HasToken(string placementId) => state.held.Exists(ad => ad.placementId == placementId);

    internal void SpendToken(string placementId)
    {
        var oldest = state.held.First(ad => ad.placementId == placementId);
        state.held.Remove(oldest);
        client.ConsumeRewardToken(oldest.token);
    }

    private bool IsValid(string token, string placementId) =>
        !string.IsNullOrEmpty(token) && account.All<IPaysForAds>().Any(feature => feature.placementIds.Contains(placementId));

    private void Add(Dictionary<string, string> ads)
    {
        if (ads.Count == 0)
            return;
        state.known = [.. state.known.Concat(ads.Keys).TakeLast(KnownTokens)];
        state.held.AddRange(ads.Select(ad => new Ad(ad.Key, ad.Value)));
        client.AddRewardTokens(ads);
        foreach (var placementId in ads.Values)
            Raise(new AdWatched(placementId));
    }

    public sealed record Ad(string token, string placementId);

    public sealed class State
    {
        /// <summary>Oldest first.</summary>
        public List<Ad> held = [];

        /// <summary>The newest, the spent ones too: the client sends again what may have been lost on the way.</summary>
        public List<string> known = [];
    }
}
