using Wire = Common.GameplayProtocols.Player.Pve;

namespace Client.Player.Pve.FreePeriod;

public interface IModel
{
    DateTime? expirationUtc { get; }

    /// <summary>Until the server ends it, whatever the clock says.</summary>
    bool timerActive { get; }
}

public interface IEvents
{
    event Action? onActivated;
    event Action? onDurationAdded;
    event Action? onExpired;
}

/// <summary>A time in which energy or a booster costs nothing.</summary>
public abstract class PlayerComponent<TClient>(PlayerContext context) : ServerRpcHandler<TClient>(context), IModel, IEvents
{
    public event Action? onActivated;
    public event Action? onDurationAdded;
    public event Action? onExpired;

    public abstract DateTime? expirationUtc { get; protected set; }
    public bool timerActive => expirationUtc != null;

    public void Activate(DateTime? newExpirationUtc) => Change(newExpirationUtc, onActivated);

    public void AddDuration(DateTime? newExpirationUtc) => Change(newExpirationUtc, onDurationAdded);

    public void Expire() => Change(null, onExpired);

    private void Change(DateTime? newExpirationUtc, Action? onChanged)
    {
        expirationUtc = newExpirationUtc;
        onChanged?.Invoke();
    }
}

public sealed class Energy(PlayerContext context, Wire.Energy.FreePeriod.ServerContext state)
    : PlayerComponent<Wire.Energy.FreePeriod.IClient>(context), Wire.Energy.FreePeriod.IClient.IReceiver
{
    public override DateTime? expirationUtc { get => state.expirationUtc; protected set => state.expirationUtc = value; }
}

public sealed class ExtraHits(PlayerContext context, Wire.Boosters.ExtraHits.FreePeriod.ServerContext state)
    : PlayerComponent<Wire.Boosters.ExtraHits.FreePeriod.IClient>(context), Wire.Boosters.ExtraHits.FreePeriod.IClient.IReceiver
{
    public override DateTime? expirationUtc { get => state.expirationUtc; protected set => state.expirationUtc = value; }
}

public sealed class BallRemoval(PlayerContext context, Wire.Boosters.BallRemoval.FreePeriod.ServerContext state)
    : PlayerComponent<Wire.Boosters.BallRemoval.FreePeriod.IClient>(context), Wire.Boosters.BallRemoval.FreePeriod.IClient.IReceiver
{
    public override DateTime? expirationUtc { get => state.expirationUtc; protected set => state.expirationUtc = value; }
}

public sealed class ExtraAccuracy(PlayerContext context, Wire.Boosters.ExtraAccuracy.FreePeriod.ServerContext state)
    : PlayerComponent<Wire.Boosters.ExtraAccuracy.FreePeriod.IClient>(context), Wire.Boosters.ExtraAccuracy.FreePeriod.IClient.IReceiver
{
    public override DateTime? expirationUtc { get => state.expirationUtc; protected set => state.expirationUtc = value; }
}
