/*
 * Keeps the list of ended win streaks with their goods, dates and flags. The component copies the
 * list from the server state when it is built, and Add and Remove then change only this copy. Get
 * finds a streak by its id for the getters and for the pushes that alter one. Consume and
 * SetWatched are sent to the server, and the flags change when it calls the receiver methods, each
 * of which raises its event last.
 */
using Common.GameplayProtocols.Player.FinishedWinStreaks;
using Common.GameplayProtocols.Player.Goods;
using static Common.GameplayProtocols.Player.FinishedWinStreaks.ServerContext;

namespace Client.Player.FinishedWinStreaks;

public interface IModel
{
    string[] winStreaksIds { get; }

    bool IsWatched(string winStreakId);
    bool IsConsumed(string winStreakId);
    DateTime GetFinishUtc(string winStreakId);
    DateTime GetExpirationUtc(string winStreakId);
    IClientGood[] GetGoods(string winStreakId);

    /// <summary>When the run ended; it stays true after they have been taken.</summary>
    bool HasUncollectedRewards(string winStreakId);
}

public interface IController
{
    IAsyncOperation<IAppliedGood[]> Consume(string winStreakId);
    IAsyncOperation SetWatched(string winStreakId);
}

public interface IEvents
{
    event Action<string>? onWatched;
    event Action<string>? onConsumed;
    event Action<string>? onRewardsRefreshed;
    event Action<string>? onAdded;
    event Action<string>? onRemoved;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();
    /// <summary>
    /// A new list with the same streak objects: flags and goods set through Get also show in
    /// state.finishedWinStreaks, while additions and removals do not.
    /// </summary>
    private readonly List<FinishedWinStreak> _streaks = [.. state.finishedWinStreaks];

    public event Action<string>? onWatched;
    public event Action<string>? onConsumed;
    public event Action<string>? onRewardsRefreshed;
    public event Action<string>? onAdded;
    public event Action<string>? onRemoved;

    public string[] winStreaksIds => [.. _streaks.Select(streak => streak.winStreakId)];

    public bool IsWatched(string winStreakId) => Get(winStreakId).isWatched;

    public bool IsConsumed(string winStreakId) => Get(winStreakId).isConsumed;

    public DateTime GetFinishUtc(string winStreakId) => Get(winStreakId).finishUtc;

    public DateTime GetExpirationUtc(string winStreakId) => Get(winStreakId).expirationUtc;

    public IClientGood[] GetGoods(string winStreakId) => Get(winStreakId).goods;

    /// <summary>
    /// Looks at the goods and not at isConsumed, so ask IsConsumed as well to learn whether they
    /// were taken. RefreshRewards with an empty array makes it false.
    /// </summary>
    public bool HasUncollectedRewards(string winStreakId) => GetGoods(winStreakId).Length > 0;

    public IAsyncOperation<IAppliedGood[]> Consume(string winStreakId) => _server.Consume(winStreakId);

    public IAsyncOperation SetWatched(string winStreakId) => _server.SetWatched(winStreakId);

    void IClient.IReceiver.Add(FinishedWinStreak finishedWinStreak)
    {
        _streaks.Add(finishedWinStreak);
        onAdded?.Invoke(finishedWinStreak.winStreakId);
    }

    void IClient.IReceiver.Remove(string winStreakId)
    {
        // The streak is gone when handlers run, so a getter called with this id from onRemoved
        // throws.
        _streaks.RemoveAll(streak => streak.winStreakId == winStreakId);
        onRemoved?.Invoke(winStreakId);
    }

    void IClient.IReceiver.SetConsumed(string winStreakId)
    {
        Get(winStreakId).isConsumed = true;
        onConsumed?.Invoke(winStreakId);
    }

    void IClient.IReceiver.SetWatched(string winStreakId)
    {
        Get(winStreakId).isWatched = true;
        onWatched?.Invoke(winStreakId);
    }

    void IClient.IReceiver.RefreshRewards(string winStreakId, IClientGood[] clientGoods)
    {
        Get(winStreakId).goods = clientGoods;
        onRewardsRefreshed?.Invoke(winStreakId);
    }

    /// <summary>
    /// First throws InvalidOperationException for an unknown id, so take ids from winStreaksIds or
    /// from an event other than onRemoved.
    /// </summary>
    private FinishedWinStreak Get(string winStreakId) => _streaks.First(streak => streak.winStreakId == winStreakId);
}
