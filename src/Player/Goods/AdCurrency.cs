/*
 * Tracks the reward tokens of watched ads until the server consumes them. The controller methods
 * only send tokens; the map in the shared state changes when the server calls the receiver
 * methods, which raise their event last. Consuming a token also clears it from the persistent
 * storage.
 */
using Client.Services.AdMerra.PersistentStorage;
using Common.GameplayProtocols.Player.AdCurrency;

namespace Client.Player.AdCurrency;

public interface IModel
{
    /// <summary>Ads that were watched and have not paid yet: the placement of each token.</summary>
    IReadOnlyDictionary<string, string> adRewardsMap { get; }
}

public interface IController
{
    IAsyncOperation AddRewardToken(string rewardToken, string placementId);

    /// <summary>The server skips those that it knows.</summary>
    IAsyncOperation AddRewardTokens(IReadOnlyDictionary<string, string> rewardTokens);
}

public interface IEvents
{
    event Action<string[]>? onRewardTokensAdded;
    event Action<string>? onRewardTokenConsumed;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state, PersistentRewardsStorage rewardsStorage)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<string[]>? onRewardTokensAdded;
    public event Action<string>? onRewardTokenConsumed;

    public IReadOnlyDictionary<string, string> adRewardsMap => state.adRewardsMap;

    public IAsyncOperation AddRewardToken(string rewardToken, string placementId) => _server.AddRewardToken(rewardToken, placementId);

    /// <summary>
    /// Copies the read-only map into the collection type that the sender takes.
    /// </summary>
    public IAsyncOperation AddRewardTokens(IReadOnlyDictionary<string, string> rewardTokens) => _server.TryAddRewardTokens(new(rewardTokens));

    void IClient.IReceiver.AddRewardTokens(Dictionary<string, string> rewardTokens)
    {
        // Add throws on a token already in the map, so a push has to bring new tokens only; one
        // event follows for the whole batch.
        foreach (var (token, placementId) in rewardTokens)
            state.adRewardsMap.Add(token, placementId);
        onRewardTokensAdded?.Invoke([.. rewardTokens.Keys]);
    }

    void IClient.IReceiver.ConsumeRewardToken(string rewardToken)
    {
        state.adRewardsMap.Remove(rewardToken);
        // A consumed token may be absent from the storage, so it is looked up before the removal.
        // Both places are done with by the time handlers run.
        if (rewardsStorage.rewardTokens.ContainsKey(rewardToken))
            rewardsStorage.Remove(rewardToken);
        onRewardTokenConsumed?.Invoke(rewardToken);
    }
}
