/*
 * Holds the client's view of the season and keeps it in step with the server. Requests from
 * IController and INextStageUnlockHardBuyer only go out through the sender and change nothing
 * here; state changes when the server calls the IReceiver methods. Those either swap the whole
 * season through Replace or edit the active one through Change, and then raise the matching event;
 * RefreshRewards and SetLastWatchedTokens are silent. The model properties read the state live, so
 * a listener already sees the new values. Collecting the first basic or pass reward also reports a
 * milestone to analytics.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using Common.GameplayProtocols.Player.SeasonCore;
using static Common.GameplayProtocols.Player.SeasonCore.ServerContext;
using Attributed = Client.Services.TrackWell.Schema;
using Reported = Client.Services.Pushmetry.Analytics.Schema;

namespace Client.Player.SeasonCore;

public interface IModel
{
    IapClientPrice passIap { get; }
    IapClientPrice bundlePassIap { get; }
    IapClientPrice lastChanceIap { get; }
    ActiveSeason? activeSeason { get; }
    UpcomingSeason? upcomingSeason { get; }
    UnavailableSeason? unavailableSeason { get; }
    bool hasSeason { get; }
    DateTime[] seasonStartUtcs { get; }

    /// <summary>Only while there is a season.</summary>
    int requiredTotalClubPoints { get; }

    /// <summary>
    /// Also true when there is no season at all: with currentSeason null, hasSeason is false and
    /// this is true. Check both to know that a season exists and can be used.
    /// </summary>
    bool IsSeasonAvailable();
}

public interface IController
{
    IAsyncOperation<IAppliedGood> CollectBasicReward(string seasonKey, int index);
    IAsyncOperation<IAppliedGood> CollectPassReward(string seasonKey, int index);
    IAsyncOperation<IAppliedGood[]> CollectBonusRewards(string seasonKey);
    IAsyncOperation SetLastWatchedTokens(string seasonKey, int tokens);
    IAsyncOperation SetWatched(string seasonKey);
    IAsyncOperation SetStartSeasonMenuWatched(string seasonKey);
    IAsyncOperation SetFirstActivationWatched(string seasonKey);
    IAsyncOperation SetSeasonProgressionMenuWatched(string seasonKey, int watchedStageIndex);
    IAsyncOperation SetPassActivationWatched(string seasonKey);
}

public interface INextStageUnlockHardBuyer
{
    IAsyncOperation UnlockNextStage(string seasonKey);
}

public interface IEvents
{
    event Action? onBasicRewardCollected;
    event Action? onPassRewardCollected;
    event Action? onBonusRewardsCollected;
    event Action? onBonusRewardsRefreshed;
    event Action? onSeasonChanged;
    event Action? onTokensChanged;
    event Action? onActivatePass;
    event Action? onAssistantRotated;
    event Action? onAvailableMatchTokensChanged;
    event Action? onWatched;
    event Action? onStartMenuWatched;
    event Action? onFirstActivationWatched;
    event Action? onPassActivationWatched;
    event Action? onNextNeedWatchProgressionStageIndexChanged;
    event Action? onPassPurchaseLocked;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state, Milestones milestones)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, INextStageUnlockHardBuyer, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onBasicRewardCollected;
    public event Action? onPassRewardCollected;
    public event Action? onBonusRewardsCollected;
    public event Action? onBonusRewardsRefreshed;
    public event Action? onSeasonChanged;
    public event Action? onTokensChanged;
    public event Action? onActivatePass;
    public event Action? onAssistantRotated;
    public event Action? onAvailableMatchTokensChanged;
    public event Action? onWatched;
    public event Action? onStartMenuWatched;
    public event Action? onFirstActivationWatched;
    public event Action? onPassActivationWatched;
    public event Action? onNextNeedWatchProgressionStageIndexChanged;
    public event Action? onPassPurchaseLocked;

    public IapClientPrice passIap => state.passPrice;
    public IapClientPrice bundlePassIap => state.bundlePassPrice;
    public IapClientPrice lastChanceIap => state.lastChancePrice;
    /// <summary>
    /// These three look at one field by its type, so each is null when the season is of another
    /// kind or missing. Read them again after onSeasonChanged, because a kept result still points
    /// to the replaced season.
    /// </summary>
    public ActiveSeason? activeSeason => state.currentSeason as ActiveSeason;
    public UpcomingSeason? upcomingSeason => state.currentSeason as UpcomingSeason;
    public UnavailableSeason? unavailableSeason => state.currentSeason as UnavailableSeason;
    public bool hasSeason => state.currentSeason != null;
    public DateTime[] seasonStartUtcs => state.seasonStartUtcs;
    /// <summary>
    /// Throws without a season, so test hasSeason first. It is read from the season whatever its
    /// kind, so an upcoming one will do.
    /// </summary>
    public int requiredTotalClubPoints => state.currentSeason!.requiredTotalClubPoints;

    public bool IsSeasonAvailable() => unavailableSeason == null;

    public IAsyncOperation<IAppliedGood> CollectBasicReward(string seasonKey, int index) => _server.CollectBasicReward(seasonKey, index);

    public IAsyncOperation<IAppliedGood> CollectPassReward(string seasonKey, int index) => _server.CollectPassReward(seasonKey, index);

    public IAsyncOperation<IAppliedGood[]> CollectBonusRewards(string seasonKey) => _server.CollectBonusRewards(seasonKey);

    public IAsyncOperation UnlockNextStage(string seasonKey) => _server.UnlockNextStage(seasonKey);

    public IAsyncOperation SetLastWatchedTokens(string seasonKey, int tokens) => _server.SetLastWatchedTokens(seasonKey, tokens);

    public IAsyncOperation SetWatched(string seasonKey) => _server.SetWatched(seasonKey);

    public IAsyncOperation SetStartSeasonMenuWatched(string seasonKey) => _server.SetStartMenuWatched(seasonKey);

    public IAsyncOperation SetFirstActivationWatched(string seasonKey) => _server.SetFirstActivationWatched(seasonKey);

    public IAsyncOperation SetSeasonProgressionMenuWatched(string seasonKey, int watchedStageIndex) => _server.SetSeasonProgressWatched(seasonKey, watchedStageIndex);

    public IAsyncOperation SetPassActivationWatched(string seasonKey) => _server.SetSeasonPassActivationWatched(seasonKey);

    /// <summary>
    /// The index is added before the event is raised, so listeners find it in the set. The
    /// milestone goes out only when this is the first index in the set, but the event is raised for
    /// a repeated index too.
    /// </summary>
    void IClient.IReceiver.SetBasicRewardCollected(int index) => Change(onBasicRewardCollected, season =>
    {
        if (AddFirst(season.collectedBasicRewardIndices, index))
            milestones.Send(Reported.CreateSeasonStartEvent(season.analyticsId), Attributed.CreateSeasonFirstBasicRewardCollectedEvent(season.analyticsId));
    });

    void IClient.IReceiver.SetPassRewardCollected(int index) => Change(onPassRewardCollected, season =>
    {
        if (AddFirst(season.collectedPassRewardIndices, index))
            milestones.Send(Reported.CreateSeasonPassStartEvent(season.analyticsId), Attributed.CreateSeasonFirstPassRewardCollectedEvent(season.analyticsId));
    });

    void IClient.IReceiver.SetPassPurchaseLocked() => Change(onPassPurchaseLocked, season => season.isPurchaseLocked = true);

    /// <summary>
    /// Empties the goods but keeps the bonus object, while RefreshBonusRewards replaces that object
    /// whole.
    /// </summary>
    void IClient.IReceiver.SetBonusRewardsCollected() => Change(onBonusRewardsCollected, season => season.rewards.bonus.availableRewardsGoods = []);

    void IClient.IReceiver.RefreshBonusRewards(BonusRewards bonusRewards) => Change(onBonusRewardsRefreshed, season => season.rewards.bonus = bonusRewards);

    /// <summary>
    /// Raises no event, so a screen that shows the rewards has to read them again by itself.
    /// Without an active season the assignment is skipped.
    /// </summary>
    void IClient.IReceiver.RefreshRewards(Rewards rewards) => activeSeason?.rewards = rewards;

    void IClient.IReceiver.Activate(ActiveSeason activeSeason) => Replace(activeSeason);

    void IClient.IReceiver.Deactivate(UpcomingSeason upcomingSeason) => Replace(upcomingSeason);

    void IClient.IReceiver.OnInactiveSeasonBecameAvailable(UpcomingSeason upcomingSeason) => Replace(upcomingSeason);

    /// <summary>
    /// Takes a difference and not a total: with 120 tokens, a delta of 30 gives 150. Without an
    /// active season the delta is dropped.
    /// </summary>
    void IClient.IReceiver.AddTokens(int delta) => Change(onTokensChanged, season => season.tokens.current += delta);

    void IClient.IReceiver.ActivatePass() => Change(onActivatePass, season => season.passIsActive = true);

    void IClient.IReceiver.RefreshAssistant(Assistant assistant) => Change(onAssistantRotated, season => season.assistant = assistant);

    void IClient.IReceiver.SetLastWatchedTokens(int tokens) => activeSeason?.lastWatchedTokens = tokens;

    void IClient.IReceiver.SetWatched() => Change(onWatched, season => season.isWatched = true);

    void IClient.IReceiver.SetStartMenuWatched() => Change(onStartMenuWatched, season => season.isStartSeasonMenuWatched = true);

    void IClient.IReceiver.SetFirstActivationWatched() => Change(onFirstActivationWatched, season => season.isFirstActivationWatched = true);

    void IClient.IReceiver.SetPassActivationWatched() => Change(onPassActivationWatched, season => season.isPassActivationWatched = true);

    /// <summary>
    /// Both values are set before the event, so listeners never find a new count beside an old
    /// refill time. A null time overwrites the earlier one.
    /// </summary>
    void IClient.IReceiver.SetAvailableMatchTokens(int count, DateTime? finishRefillStepUtc) =>
        Change(onAvailableMatchTokensChanged, season => (season.matchTokens.availableCount, season.matchTokens.finishRefillStepUtc) = (count, finishRefillStepUtc));

    void IClient.IReceiver.SetNextNeedWatchProgressionStageIndex(int? nextNeedWatchProgressionStageIndex) =>
        Change(onNextNeedWatchProgressionStageIndexChanged, season => season.nextNeedWatchProgressionStageIndex = nextNeedWatchProgressionStageIndex);

    /// <summary>
    /// True only when the set was empty and now holds this index. From an empty set, 4 gives true,
    /// then 2 gives false as the count is 2, and 4 again gives false as Add refuses a duplicate.
    /// Add has to stay on the left, since it is what records the index.
    /// </summary>
    private static bool AddFirst(HashSet<int> collected, int index) => collected.Add(index) && collected.Count == 1;

    /// <summary>
    /// Stores the season before raising the event, so listeners that read the model get the new
    /// one.
    /// </summary>
    private void Replace(BaseSeason season)
    {
        state.currentSeason = season;
        onSeasonChanged?.Invoke();
    }

    /// <summary>
    /// Runs an edit on the active season and then calls the listeners; when the season is missing
    /// or of another kind, both are skipped. The caller reads the event before the edit runs, so a
    /// listener that subscribes during the edit is not called this time.
    /// </summary>
    private void Change(Action? onChanged, Action<ActiveSeason> change)
    {
        if (activeSeason is not { } season)
            return;
        change(season);
        onChanged?.Invoke();
    }
}
