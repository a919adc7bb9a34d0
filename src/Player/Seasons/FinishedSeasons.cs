using Common.GameplayProtocols.Player.FinishedSeasons;
using Common.GameplayProtocols.Player.Goods;

namespace Client.Player.FinishedSeasons;

public interface IModel
{
    /// <summary>In the order in which they came.</summary>
    string[] keys { get; }

    bool IsWatched(string seasonKey);
    bool IsPassActive(string seasonKey);
    bool IsConsumed(string seasonKey);
    DateTime GetFinishUtc(string seasonKey);
    DateTime GetExpirationUtc(string seasonKey);
    IClientGood[] GetGoods(string seasonKey);

    /// <summary>When the season ended; it stays true after they have been taken.</summary>
    bool HasUncollectedRewards(string seasonKey);

    string GetLastFinishedSeasonKey();
}

public interface IController
{
    IAsyncOperation<IAppliedGood[]> Consume(string seasonKey);
    IAsyncOperation SetWatched(string seasonKey);
}

public interface IEvents
{
    event Action<string>? onWatched;
    event Action<string>? onConsumed;
    event Action<string>? onAdded;
    event Action<string>? onRemoved;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();
    private readonly OrderedDictionary<string, ServerContext.FinishedSeason> _seasons = new(state.finishedSeasons);

    public event Action<string>? onWatched;
    public event Action<string>? onConsumed;
    public event Action<string>? onAdded;
    public event Action<string>? onRemoved;

    public string[] keys => [.. _seasons.Keys];

    public bool IsWatched(string seasonKey) => _seasons[seasonKey].isWatched;

    public bool IsPassActive(string seasonKey) => _seasons[seasonKey].isPassActive;

    public bool IsConsumed(string seasonKey) => _seasons[seasonKey].isConsumed;

    public DateTime GetFinishUtc(string seasonKey) => _seasons[seasonKey].finishUtc;

    public DateTime GetExpirationUtc(string seasonKey) => _seasons[seasonKey].expirationUtc;

    public IClientGood[] GetGoods(string seasonKey) => _seasons[seasonKey].goods;

    public bool HasUncollectedRewards(string seasonKey) => GetGoods(seasonKey).Length > 0;

    public string GetLastFinishedSeasonKey() => _seasons.Keys.Last();

    public IAsyncOperation<IAppliedGood[]> Consume(string seasonKey) => _server.Consume(seasonKey);

    public IAsyncOperation SetWatched(string seasonKey) => _server.SetWatched(seasonKey);

    void IClient.IReceiver.Add(string seasonKey, ServerContext.FinishedSeason finishedSeason)
    {
        _seasons.Add(seasonKey, finishedSeason);
        onAdded?.Invoke(seasonKey);
    }

    void IClient.IReceiver.Remove(string seasonKey)
    {
        _seasons.Remove(seasonKey);
        onRemoved?.Invoke(seasonKey);
    }

    void IClient.IReceiver.SetConsumed(string seasonKey)
    {
        _seasons[seasonKey].isConsumed = true;
        onConsumed?.Invoke(seasonKey);
    }

    void IClient.IReceiver.SetWatched(string seasonKey)
    {
        _seasons[seasonKey].isWatched = true;
        onWatched?.Invoke(seasonKey);
    }
}
