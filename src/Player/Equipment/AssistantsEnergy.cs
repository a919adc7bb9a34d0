/*
 * Keeps the assistants' energy and limits, and lets the player pay for a recharge. Lookups go by
 * key into state.assistants, where an assistant that isn't unlocked yet also has an entry, with a
 * null state. The server unlocks an assistant by filling that state, changes its energy by a
 * difference, or replaces the state and limits together; each has its own event, raised after the
 * store. Buy changes nothing here and leaves the new values to those calls.
 */
using Common.GameplayProtocols.Player.AssistantsEnergy;
using Common.GameplayProtocols.Player.Prices;

namespace Client.Player.AssistantsEnergy;

public interface IModel
{
    int rechargeTokenPrice { get; }
    HardCurrencyClientPrice oneEnergyTokenHardCurrencyPrice { get; }

    /// <summary>Of an assistant that the player owns.</summary>
    int GetEnergyValue(string assistantKey);

    int GetMaxEnergy(string assistantKey);
    int GetAdditionalEnergyCount(string assistantKey);
}

public interface IRechargeTokensBuyer
{
    IAsyncOperation Buy(string assistantKey, RechargePlaces rechargePlace);
}

public interface IEvents
{
    event Action<string>? onAssistantEnergyChanged;
    event Action<string>? onAssistantContextChanged;
    event Action<string>? onAssistantUnlocked;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IRechargeTokensBuyer, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<string>? onAssistantEnergyChanged;
    public event Action<string>? onAssistantContextChanged;
    public event Action<string>? onAssistantUnlocked;

    public int rechargeTokenPrice => state.rechargeTokenPrice;
    public HardCurrencyClientPrice oneEnergyTokenHardCurrencyPrice => state.oneEnergyTokenHardCurrencyPrice;

    /// <summary>
    /// The state is null until the assistant is unlocked, and the ! only silences the compiler, so
    /// asking for a locked one throws.
    /// </summary>
    public int GetEnergyValue(string assistantKey) => state.assistants[assistantKey].state!.energy;

    public int GetMaxEnergy(string assistantKey) => state.assistants[assistantKey].maxEnergy;

    public int GetAdditionalEnergyCount(string assistantKey) => state.assistants[assistantKey].additionalEnergy;

    public IAsyncOperation Buy(string assistantKey, RechargePlaces rechargePlace) => _server.Recharge(assistantKey, rechargePlace);

    void IClient.IReceiver.EnergyChanged(string assistantKey, int delta)
    {
        // The delta is added, not assigned: an energy of 5 with a delta of -2 becomes 3.
        state.assistants[assistantKey].state!.energy += delta;
        onAssistantEnergyChanged?.Invoke(assistantKey);
    }

    void IClient.IReceiver.UpdateAssistantContext(string assistantKey, AssistantServerContext.State newState, int maxEnergy, int additionalPartEnergyCount)
    {
        // This is the stored entry itself, so the assignments below change state.assistants. They
        // come before the event, so a subscriber doesn't meet new energy with old limits.
        var assistant = state.assistants[assistantKey];
        (assistant.state, assistant.maxEnergy, assistant.additionalEnergy) = (newState, maxEnergy, additionalPartEnergyCount);
        onAssistantContextChanged?.Invoke(assistantKey);
    }

    void IClient.IReceiver.AssistantUnlocked(string assistantKey, AssistantServerContext.State assistantServerContext)
    {
        state.assistants[assistantKey].state = assistantServerContext;
        onAssistantUnlocked?.Invoke(assistantKey);
    }
}
