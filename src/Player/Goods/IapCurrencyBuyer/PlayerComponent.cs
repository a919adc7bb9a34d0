/*
 * Ties the real-money shop to the player. The constructor builds the StateMachine with its
 * Registration and starts it as a process, which runs until Deinitialize interrupts it. Buy and
 * GetState pass through to that machine, and the machine asks this component, as IModel, which
 * products are linked. The purchase totals live in ServerContext and change when the server calls
 * the receiver methods, not when a Buy operation finishes.
 */
using Client.Services.IapStore;
using Common.GameplayProtocols.Player.IapCurrencyBuyer;
using QuarnMobile.Platform.Client;
using QuarnMobile.Processes;

namespace Client.Player.IapCurrencyBuyer;

public enum State
{
    Uninitialized = 0,
    /// <summary>
    /// Final: the machine's process ends after a failed initialization, and nothing here starts it
    /// again.
    /// </summary>
    InitializationFailed = 1,
    /// <summary>
    /// Buy can still throw in this state, because an accepted request waits for the next pass of
    /// the loop, or for its paid purchase to turn up, while the state reads Ready.
    /// </summary>
    Ready = 2,
    /// <summary>
    /// Covers both the store's part and the server's part, including purchases left from an earlier
    /// run that no Buy call asked for.
    /// </summary>
    Busy = 3,
}

public interface IModel
{
    bool iapPurchasesTotalAmount5Sent { get; }
    float iapPurchasesTotalRevenue { get; }

    State GetState();

    /// <summary>None until the store has answered.</summary>
    string? GetPriceString(string iapKey);

    string GetAsciiPriceString(string iapKey);

    /// <summary>The other products of its group, of which only one can be bought at a time.</summary>
    string[] GetLinkedIapKeysExceptTargetKey(string targetIapKey);
}

public interface IController
{
    /// <summary>Only when ready. Finishes when the store is paid and the server has credited the key; goods are another request.</summary>
    IAsyncOperation Buy(string iapKey);

    void SetIapPurchasesTotalAmount5Sent();
}

/// <param name="buyRequestIapKey">None when nobody waits for this purchase.</param>
public delegate void OnIapProcessingFailed(string iapKey, string? buyRequestIapKey, Exception exception);

public interface IEvents
{
    event Action? onInitializationFinished;
    event OnIapProcessingFailed? onIapProcessingByGameServerFailed;
}

public interface IAnalyticsEvents
{
    event Action? onIapPurchasesRevenueChanged;
}

/// <summary>Sells products for real money. The server judges the receipts.</summary>
public sealed class PlayerComponent : ServerRpcHandler<IClient>, IClient.IReceiver, IModel, IController, IAnalyticsEvents
{
    private readonly ServerContext _state;
    private readonly IIapStore _store;
    private readonly IServer.ISender _server;
    private readonly StateMachine _stateMachine;
    private readonly IProcessHandler _processHandler;

    public PlayerComponent(
        PlayerContext context, ServerContext state, IProcessor parallelProcessor, IIapStore store, Timer.IModel timer,
        IPausableTimer pausableTimer, PurchaseAnalytics analytics) : base(context)
    {
        (_state, _store, _server) = (state, store, context.GetSender<IServer.ISender>());
        _stateMachine = new(store, this, timer, pausableTimer, new Registration(_server, store, timer, analytics));
        // Comes last because the process uses _stateMachine, which in turn reads _state through
        // this component.
        _processHandler = parallelProcessor.StartProcess(() => _stateMachine.Process(state.iaps));
    }

    public event Action? onIapPurchasesRevenueChanged;

    /// <summary>
    /// The machine raises these events itself, so this class doesn't implement IEvents.
    /// </summary>
    public IEvents events => _stateMachine;
    public bool iapPurchasesTotalAmount5Sent => _state.iapPurchasesTotalAmount5Sent;
    public float iapPurchasesTotalRevenue => _state.iapPurchasesTotalRevenue;

    public State GetState() => _stateMachine.state;

    public string? GetPriceString(string iapKey) => GetState() is State.Ready or State.Busy ? _store.GetFormattedPriceForIap(iapKey) : null;

    public string GetAsciiPriceString(string iapKey) => _store.GetAsciiPriceForIap(iapKey);

    /// <summary>
    /// With a and b in group g, and c in no group, a gives [b] and c gives an empty array. An
    /// unknown key also gives an empty array, not an exception.
    /// </summary>
    public string[] GetLinkedIapKeysExceptTargetKey(string targetIapKey) =>
        _state.iaps.GetValueOrDefault(targetIapKey)?.groupId is { Length: > 0 } groupId
            ? [.. _state.iaps.Where(iap => iap.Value.groupId == groupId && iap.Key != targetIapKey).Select(iap => iap.Key)]
            : [];

    public IAsyncOperation Buy(string iapKey) => _stateMachine.Buy(iapKey);

    /// <summary>
    /// Only tells the server. The local flag turns true when the server calls
    /// IapPurchasesTotalAmountSent back.
    /// </summary>
    public void SetIapPurchasesTotalAmount5Sent() => _server.IapPurchasesTotalAmountSent();

    public void Deinitialize() => _processHandler.Interrupt();

    void IClient.IReceiver.IapPurchasesRevenueChanged(float iapPurchasesTotalAmount)
    {
        // The server sends the new total, not an increase, so it replaces the old value.
        _state.iapPurchasesTotalRevenue = iapPurchasesTotalAmount;
        onIapPurchasesRevenueChanged?.Invoke();
    }

    void IClient.IReceiver.IapPurchasesTotalAmountSent() => _state.iapPurchasesTotalAmount5Sent = true;
}
