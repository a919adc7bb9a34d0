using Common.DataTypes;
using Common.GameplayProtocols.Player.SpinWheel;

namespace Client.Player.SpinWheel;

/// <summary>While the wheel is locked, only the first two can be asked.</summary>
public interface IModel
{
    bool isAvailable { get; }
    int unlockRating { get; }
    int freeSpinCount { get; }
    DateTime nextRotationUtc { get; }

    /// <summary>In tickets of that wheel.</summary>
    int GetPrice(WheelType type);

    Reward[] GetRewards(WheelType type);
}

public interface IController
{
    IAsyncOperation<AppliedReward> SpinBasicWheelForFree();

    IAsyncOperation<AppliedReward> SpinBasicWheel();

    IAsyncOperation<AppliedReward> SpinPremiumWheel();
}

public interface IEvents
{
    event Action? onBecameAvailable;
    event Action? onRotationUtcChanged;
    event Action? onRewardsChanged;
    event Action? onFreeSpinsChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onBecameAvailable;
    public event Action? onRotationUtcChanged;
    public event Action? onRewardsChanged;
    public event Action? onFreeSpinsChanged;

    public bool isAvailable => state.serverStateContext is AvailableServerStateContext;
    public int unlockRating => state.serverStateContext.unlockRating;
    public int freeSpinCount => available.freeSpinCount;
    public DateTime nextRotationUtc => available.nextRotationUtc;

    private AvailableServerStateContext available =>
        state.serverStateContext as AvailableServerStateContext ?? throw new Exception("SpinWheel wrong server context type");

    public int GetPrice(WheelType type) => Choose(type, available.basicCost, available.premiumCost).count;

    public Reward[] GetRewards(WheelType type) => Choose(type, available.basicRewards, available.premiumRewards);

    public IAsyncOperation<AppliedReward> SpinBasicWheelForFree() => _server.SpinBasicWheelForFree();

    public IAsyncOperation<AppliedReward> SpinBasicWheel() => _server.SpinBasicWheel();

    public IAsyncOperation<AppliedReward> SpinPremiumWheel() => _server.SpinPremiumWheel();

    void IClient.IReceiver.SetAvailable(AvailableServerStateContext availableServerStateContext)
    {
        state.serverStateContext = availableServerStateContext;
        onBecameAvailable?.Invoke();
    }

    void IClient.IReceiver.ChangeNextRotationUtc(DateTime nextRotationUtc)
    {
        available.nextRotationUtc = nextRotationUtc;
        onRotationUtcChanged?.Invoke();
    }

    void IClient.IReceiver.ChangeFreeSpins(int freeSpinCount)
    {
        available.freeSpinCount = freeSpinCount;
        onFreeSpinsChanged?.Invoke();
    }

    void IClient.IReceiver.ChangeRewards(Reward[] basicRewards, Reward[] premiumRewards)
    {
        (available.basicRewards, available.premiumRewards) = (basicRewards, premiumRewards);
        onRewardsChanged?.Invoke();
    }

    private static T Choose<T>(WheelType type, T basic, T premium) => type switch
    {
        WheelType.Basic => basic,
        WheelType.Premium => premium,
        _ => throw new ArgumentOutOfRangeException(nameof(type), $"Missing implementation for type {type}")
    };
}
