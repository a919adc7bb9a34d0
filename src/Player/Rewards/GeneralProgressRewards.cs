using Common.GameplayProtocols.Player.GeneralProgressRewards;
using Common.GameplayProtocols.Player.Goods;
using static Common.GameplayProtocols.Player.GeneralProgressRewards.ServerContext;

namespace Client.Player.GeneralProgressRewards;

/// <summary>The goods on the trophy road.</summary>
public interface IModel
{
    /// <summary>In the order of their points.</summary>
    IReadOnlyList<BaseReward> rewards { get; }

    int maxAchievedPoints { get; }

    int GetRewardIndex(int requiredPoints);

    bool IsRewardAvailableToCollect(int index) => rewards[index] is AvailableReward { isCollected: false };
}

public interface IController
{
    IAsyncOperation<IAppliedGood> CollectReward(int index);
}

public interface IEvents
{
    event Action<int>? onRewardCollected;
    event Action<int>? onRewardOpened;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<int>? onRewardCollected;
    public event Action<int>? onRewardOpened;

    public IReadOnlyList<BaseReward> rewards => state.rewards;
    public int maxAchievedPoints => state.maxAchievedPoints;

    public int GetRewardIndex(int requiredPoints) => Array.FindIndex(state.rewards, reward => reward.requiredPoints == requiredPoints) is >= 0 and var index
        ? index
        : throw new Exception($"Good reward with requiredPoints {requiredPoints} is not exists");

    public IAsyncOperation<IAppliedGood> CollectReward(int index) => _server.CollectReward(index);

    void IClient.IReceiver.SetRewardCollected(int index)
    {
        ((AvailableReward)state.rewards[index]).isCollected = true;
        onRewardCollected?.Invoke(index);
    }

    void IClient.IReceiver.SetRewardOpened(int index)
    {
        state.rewards[index] = new AvailableReward { requiredPoints = state.rewards[index].requiredPoints, good = state.rewards[index].good };
        onRewardOpened?.Invoke(index);
    }

    void IClient.IReceiver.SetMaxAchievedPoints(int points) => state.maxAchievedPoints = points;
}
