using Wire = Common.GameplayProtocols.Player.Pve.Boosters;

namespace Client.Player.Pve.Tickets;

public interface IModel
{
    int amount { get; }
    bool amountEmpty { get; }
}

public interface IEvents
{
    event Action? onAmountChanged;
}

/// <summary>Energy and the seven kinds of booster alike.</summary>
public abstract class PlayerComponent<TClient>(PlayerContext context) : ServerRpcHandler<TClient>(context), IModel, IEvents
{
    public event Action? onAmountChanged;

    public abstract int amount { get; protected set; }
    public bool amountEmpty => amount == 0;

    public void Update(int amountDelta)
    {
        amount += amountDelta;
        onAmountChanged?.Invoke();
    }
}

public sealed class ExtraHits(PlayerContext context, Wire.ExtraHits.Tickets.ServerContext state)
    : PlayerComponent<Wire.ExtraHits.Tickets.IClient>(context), Wire.ExtraHits.Tickets.IClient.IReceiver
{
    public override int amount { get => state.amount; protected set => state.amount = value; }
}

public sealed class BallRemoval(PlayerContext context, Wire.BallRemoval.Tickets.ServerContext state)
    : PlayerComponent<Wire.BallRemoval.Tickets.IClient>(context), Wire.BallRemoval.Tickets.IClient.IReceiver
{
    public override int amount { get => state.amount; protected set => state.amount = value; }
}

public sealed class ExtraAccuracy(PlayerContext context, Wire.ExtraAccuracy.Tickets.ServerContext state)
    : PlayerComponent<Wire.ExtraAccuracy.Tickets.IClient>(context), Wire.ExtraAccuracy.Tickets.IClient.IReceiver
{
    public override int amount { get => state.amount; protected set => state.amount = value; }
}

public sealed class BlastHit(PlayerContext context, Wire.BlastHit.Tickets.ServerContext state)
    : PlayerComponent<Wire.BlastHit.Tickets.IClient>(context), Wire.BlastHit.Tickets.IClient.IReceiver
{
    public override int amount { get => state.amount; protected set => state.amount = value; }
}

public sealed class DragCueBall(PlayerContext context, Wire.DragCueBall.Tickets.ServerContext state)
    : PlayerComponent<Wire.DragCueBall.Tickets.IClient>(context), Wire.DragCueBall.Tickets.IClient.IReceiver
{
    public override int amount { get => state.amount; protected set => state.amount = value; }
}

public sealed class RemoveClosedPocket(PlayerContext context, Wire.RemoveClosedPocket.Tickets.ServerContext state)
    : PlayerComponent<Wire.RemoveClosedPocket.Tickets.IClient>(context), Wire.RemoveClosedPocket.Tickets.IClient.IReceiver
{
    public override int amount { get => state.amount; protected set => state.amount = value; }
}

public sealed class ReverseStep(PlayerContext context, Wire.ReverseStep.Tickets.ServerContext state)
    : PlayerComponent<Wire.ReverseStep.Tickets.IClient>(context), Wire.ReverseStep.Tickets.IClient.IReceiver
{
    public override int amount { get => state.amount; protected set => state.amount = value; }
}
