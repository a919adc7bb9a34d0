/*
 * Keeps uncredited reward tokens and unreported ad events both in memory and in local storage.
 * Each store loads its saved content when it is constructed, and each change is made in memory
 * first and then written out as a whole. Initialize creates the shared instance and must come
 * before the first use of instance.
 */
using Client.Services.LocalStorage;
using QuarnMobile.AdMerra;
using QuarnMobile.AdMerra.RewardedAd.Analytics;
using QuarnMobile.PlatformOrvex;
using QuarnMobile.Storage;

namespace Client.Services.AdMerra.PersistentStorage;

/// <summary>Outlives a restart, since the ads that write to it do.</summary>
public abstract class PersistentStorage<TSelf> where TSelf : class
{
    /// <summary>
    /// Null until Initialize has run for this type.
    /// </summary>
    public static TSelf? instance => PerEngine<TSelf>.instance;
    public static bool isInitialized => instance != null;

    protected static TSelf Initialize(Func<TSelf> create) => PerEngine<TSelf>.Create(create, "Persistent storage is already initialized");
}

/// <summary>The reward tokens that the server has not credited yet.</summary>
public sealed class PersistentRewardsStorage(Storage storage) : PersistentStorage<PersistentRewardsStorage>, IStorage
{
    /// <summary>
    /// Maps each reward token to its placement id, starting from what was saved.
    /// </summary>
    private readonly Dictionary<string, string> _rewardTokens = storage.Read(Schema.adRewardTokens, []);

    public IReadOnlyDictionary<string, string> rewardTokens => _rewardTokens;

    public static PersistentRewardsStorage Initialize(IDriver driver) => Initialize(() => new PersistentRewardsStorage(new Storage(driver)));

    public void AddReward(string rewardToken, string placementId)
    {
        // Throws if the token is already there, and then nothing is written.
        _rewardTokens.Add(rewardToken, placementId);
        storage.Write(Schema.adRewardTokens, _rewardTokens);
    }

    public void Remove(params string[] tokens)
    {
        // Tokens that are not stored are passed over, and one write covers them all.
        foreach (var token in tokens)
            _rewardTokens.Remove(token);
        storage.Write(Schema.adRewardTokens, _rewardTokens);
    }

    public void Clear()
    {
        _rewardTokens.Clear();
        storage.Remove(Schema.adRewardTokens);
    }
}

/// <summary>What happened to ads and has not been reported yet.</summary>
public sealed class PersistentAnalyticEventsStorage(Storage storage) : PersistentStorage<PersistentAnalyticEventsStorage>, IAnalyticsEventQueue
{
    private readonly List<BaseEvent> _events = storage.Read(Schema.adAnalyticEvents, []);

    public event Action? onEventAdded;

    public IReadOnlyList<BaseEvent> events => _events;

    public static PersistentAnalyticEventsStorage Initialize(IDriver driver) =>
        Initialize(() => new PersistentAnalyticEventsStorage(new Storage(driver)));

    public void EnqueueEvent(BaseEvent record)
    {
        // Added and saved before onEventAdded is raised, so a handler already finds the event in
        // the list and may remove it at once.
        _events.Add(record);
        storage.Write(Schema.adAnalyticEvents, _events);
        onEventAdded?.Invoke();
    }

    public void Remove(BaseEvent record)
    {
        _events.Remove(record);
        // With the last event gone the stored entry is deleted, not overwritten with an empty
        // list.
        if (_events.Count > 0)
            storage.Write(Schema.adAnalyticEvents, _events);
        else
            storage.Remove(Schema.adAnalyticEvents);
    }
}
