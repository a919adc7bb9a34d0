/*
 * Gathers what the game knows about the player's assistants. The first class merges events from
 * the collection, progression, energy and deck into one that carries the assistant's key, and
 * answers simple questions about ownership and energy. The second works out rewards, reached
 * stages and level from the progression model alone.
 */
using Client.Player;
using Client.Ui.Views.Equipment;

namespace Client.DataModels.Equipment;

public sealed class PlayerAssistantDataModel
{
    private readonly IPlayer _player;

    /// <summary>
    /// The handlers are added once and not removed, so the player's event objects keep this
    /// instance alive.
    /// </summary>
    public PlayerAssistantDataModel(IPlayer player)
    {
        _player = player;
        player.assistantsCollectionEvents.onOwnedAssistantAdded += Notify;
        player.assistantsProgressionEvents.onAssistantPointsAdded += Notify;
        player.assistantsProgressionEvents.onAssistantRewardClaimed += (key, _) => Notify(key);
        player.assistantsEnergyEvents.onAssistantEnergyChanged += Notify;
        player.assistantsEnergyEvents.onAssistantContextChanged += Notify;
        player.deckEvents.onAssistantSelected += Notify;
        player.deckEvents.onAssistantUnselected += Notify;

        // The key may be null or empty, and then nothing is raised, so listeners can rely on
        // getting a key with content.
        void Notify(string? assistantKey)
        {
            if (!string.IsNullOrEmpty(assistantKey))
                onAssistantChanged?.Invoke(assistantKey);
        }
    }

    /// <summary>It was won, chosen or put aside, or its points, rewards or energy have changed.</summary>
    public event Action<string>? onAssistantChanged;

    private Player.AssistantsEnergy.IModel energy => _player.assistantsEnergyModel;

    public bool HasAssistants() => _player.assistantsCollectionModel.ownedAssistantKeys.Count > 0;

    public bool HasAssistant(string assistantKey) => _player.assistantsCollectionModel.IsAssistantOwned(assistantKey);

    public bool IsAssistantEnergyFull(string assistantKey) => energy.GetEnergyValue(assistantKey) == energy.GetMaxEnergy(assistantKey);

    public long CalculateRechargeHardCurrencyPrice(int tokensCount) => energy.oneEnergyTokenHardCurrencyPrice.amount * tokensCount;
}

public sealed class PlayerAssistantProgressionDataModel(Player.AssistantsProgression.IModel progression)
{
    /// <summary>
    /// HasProgression must stay first: the short circuit keeps the later calls from running for an
    /// assistant without one. The points come from the caller, and reaching the threshold exactly
    /// is enough.
    /// </summary>
    public bool IsRewardReadyToClaim(string assistantKey, int rewardIndex, int assistantPoints) => progression.HasProgression(assistantKey)
        && !progression.IsRewardClaimed(assistantKey, rewardIndex) && assistantPoints >= progression.GetStages(assistantKey)[rewardIndex].pointsToUnlock;

    public AssistantProgressState GetAssistantProgressState(string assistantKey) =>
        progression.IsMaxPointsReached(assistantKey) ? AssistantProgressState.MaxPointsReached : AssistantProgressState.Default;

    /// <summary>-1 before the first.</summary>
    public int GetLastReachedStageIndex(string assistantKey) => progression.CountReachedStages(assistantKey) - 1;

    /// <summary>
    /// With no stage reached the index is -1 and the level 1; with three reached they are 2 and 4.
    /// </summary>
    public int GetLevel(string assistantKey) => GetLastReachedStageIndex(assistantKey) + 2;
}
