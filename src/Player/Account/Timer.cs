using Common.GameplayProtocols.Player.Timer;

namespace Client.Player.Timer;

public interface IModel
{
    /// <summary>The server's time. It runs on between the server's messages, and never follows the device's calendar.</summary>
    DateTime utcNow { get; }
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state, QuarnMobile.Platform.ITimer platformTimer)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel
{
    private DateTime _serverInitializationUtc = state.utcNow - platformTimer.timestamp;

    public DateTime utcNow => _serverInitializationUtc + platformTimer.timestamp;

    void IClient.IReceiver.SetServerTime(DateTime utcNow) => SetUtcNow(utcNow);

    // A message is late by its way here, so only a later time than ours is a better one.
    void IClient.IReceiver.RefineTime(DateTime utcNow)
    {
        if (utcNow > this.utcNow)
            SetUtcNow(utcNow);
    }

    private void SetUtcNow(DateTime utcNow) => _serverInitializationUtc = utcNow - platformTimer.timestamp;
}
