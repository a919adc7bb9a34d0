/*
 * Holds the charge of each cue and its automatic recharge switch. Charge limits and prices come
 * from a config per cue, and only a consumable config has them. Charge values change when the
 * server sends a difference, whereas the automatic switch is changed locally before the server is
 * asked.
 */
using Common.GameplayProtocols.Player.CuesCharge;

namespace Client.Player.CuesCharge;

public interface IModel
{
    bool IsCueChargeConsumable(string cueKey);
    int GetChargeValue(string cueKey);
    int GetChargeMaxValue(string cueKey);
    bool IsAutoChargeUp(string cueKey);
    long GetChargeUpPrice(string cueKey, int cueLevel);
}

public interface IController
{
    /// <summary>Switches at once, and stays switched if the request fails.</summary>
    IAsyncOperation SetAutoChargeUp(string cueKey, bool isAutoChargeUp, RechargePlaces rechargePlace);
}

public interface IChargeUpBuyer
{
    IAsyncOperation Buy(string cueKey);
}

public interface IEvents
{
    event Action<string>? onCueChargeValueChanged;
    event Action<string>? onCueAutoChargeChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IChargeUpBuyer, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<string>? onCueChargeValueChanged;
    public event Action<string>? onCueAutoChargeChanged;

    /// <summary>
    /// Check this before GetChargeMaxValue or GetChargeUpPrice, which throw for a cue with any
    /// other kind of config.
    /// </summary>
    public bool IsCueChargeConsumable(string cueKey) => state.chargeConfigs[cueKey] is ServerContext.ConsumableConfig;

    public int GetChargeValue(string cueKey) => state.charges[cueKey].value;

    public int GetChargeMaxValue(string cueKey) => GetConsumableConfig(cueKey).maxCharge;

    public bool IsAutoChargeUp(string cueKey) => state.charges[cueKey].isAutoChargeUp;

    public long GetChargeUpPrice(string cueKey, int cueLevel) => GetConsumableConfig(cueKey).chargePrices[cueLevel];

    /// <summary>
    /// The local change comes first, so onCueAutoChargeChanged is raised before the request is
    /// sent.
    /// </summary>
    public IAsyncOperation SetAutoChargeUp(string cueKey, bool isAutoChargeUp, RechargePlaces rechargePlace)
    {
        ChangeAutoChargeUp(cueKey, isAutoChargeUp);
        return _server.SetAutoChargeUp(cueKey, isAutoChargeUp, rechargePlace);
    }

    /// <summary>
    /// The charge itself is not touched here; it moves when ChangeChargeValue arrives.
    /// </summary>
    public IAsyncOperation Buy(string cueKey) => _server.ChargeUp(cueKey, RechargePlaces.Equipment);

    /// <summary>
    /// Changes only the local state and tells listeners, without a server request. It belongs to
    /// none of the interfaces, so callers need the concrete type.
    /// </summary>
    public void ChangeAutoChargeUp(string cueKey, bool isAutoCharge)
    {
        state.charges[cueKey].isAutoChargeUp = isAutoCharge;
        onCueAutoChargeChanged?.Invoke(cueKey);
    }

    /// <summary>
    /// The value is a difference, not a new total: a charge of 5 with a value of -1 becomes 4.
    /// </summary>
    void IClient.IReceiver.ChangeChargeValue(string cueKey, int value)
    {
        state.charges[cueKey].value += value;
        onCueChargeValueChanged?.Invoke(cueKey);
    }

    /// <summary>
    /// Adds the cue's first charge entry, which GetChargeValue and IsAutoChargeUp look up. No event
    /// is raised.
    /// </summary>
    void IClient.IReceiver.UnlockCueCharge(string cueKey, ServerContext.Charge cueChargeContext) => state.charges.Add(cueKey, cueChargeContext);

    private ServerContext.ConsumableConfig GetConsumableConfig(string cueKey) =>
        state.chargeConfigs[cueKey] as ServerContext.ConsumableConfig ?? throw new Exception("Invalid target Config Type");
}
