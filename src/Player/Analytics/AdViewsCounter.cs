/*
 * Shows how many rewarded ads the server has counted and raises an event when it sends a new
 * count.
 */
using Common.GameplayProtocols.Player.AdViewsCounter;

namespace Client.Player.AdViewsCounter;

public interface IModel
{
    int adRewardedCount { get; }
}

public interface IEvents
{
    event Action? onAdRewardedCounterChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
{
    public event Action? onAdRewardedCounterChanged;

    public int adRewardedCount => state.adRewardedCount;

    void IClient.IReceiver.AdRewardedChanged(int adRewardedCount)
    {
        // The server sends the total, not a step, so it is assigned, and a repeated push does no
        // harm.
        state.adRewardedCount = adRewardedCount;
        onAdRewardedCounterChanged?.Invoke();
    }
}
