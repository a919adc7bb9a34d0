using Common.GameplayProtocols.Player.SpinWheelSeasonBonus;

namespace Client.Player.SpinWheelSeasonBonus;

public interface IModel
{
    bool isActive { get; }
    int dailySpinCount { get; }

    /// <summary>This and the next rotation can be asked only while it is active.</summary>
    int spinCount { get; }

    DateTime nextRotationUtc { get; }
}

public interface IEvents
{
    event Action? onStateChanged;
    event Action? onRotationUtcChanged;
    event Action? onSpinsChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
{
    public event Action? onStateChanged;
    public event Action? onRotationUtcChanged;
    public event Action? onSpinsChanged;

    public bool isActive => state.serverStateContext is ActiveServerStateContext;
    public int dailySpinCount => state.dailyBonusSpinCount;
    public int spinCount => active.bonusSpinCount;
    public DateTime nextRotationUtc => active.nextRotationUtc;

    private ActiveServerStateContext active =>
        state.serverStateContext as ActiveServerStateContext ?? throw new Exception("SpinWheelSeasonBonus wrong server context type");

    void IClient.IReceiver.SetState(BaseServerStateContext serverStateContext)
    {
        state.serverStateContext = serverStateContext;
        onStateChanged?.Invoke();
    }

    void IClient.IReceiver.ChangeNextRotationUtc(DateTime nextRotationUtc)
    {
        active.nextRotationUtc = nextRotationUtc;
        onRotationUtcChanged?.Invoke();
    }

    void IClient.IReceiver.ChangeBonusSpins(int bonusSpinCount)
    {
        active.bonusSpinCount = bonusSpinCount;
        onSpinsChanged?.Invoke();
    }
}
