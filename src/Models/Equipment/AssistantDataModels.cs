using Client.Player;
using Client.Ui.Views.Equipment;

namespace Client.DataModels.Equipment;

public sealed class PlayerAssistantDataModel(IPlayer player)
{
    private Player.AssistantsEnergy.IModel energy => player.assistantsEnergyModel;

    public bool HasAssistants() => player.assistantsCollectionModel.ownedAssistantKeys.Count > 0;

    public bool HasAssistant(string assistantKey) => player.assistantsCollectionModel.IsAssistantOwned(assistantKey);

    public bool IsAssistantEnergyFull(string assistantKey) => energy.GetEnergyValue(assistantKey) == energy.GetMaxEnergy(assistantKey);

    public long CalculateRechargeHardCurrencyPrice(int tokensCount) => energy.oneEnergyTokenHardCurrencyPrice.amount * tokensCount;
}

public sealed class PlayerAssistantProgressionDataModel(Player.AssistantsProgression.IModel progression)
{
    public bool IsRewardReadyToClaim(string assistantKey, int rewardIndex, int assistantPoints) => progression.HasProgression(assistantKey)
        && !progression.IsRewardClaimed(assistantKey, rewardIndex) && assistantPoints >= progression.GetStages(assistantKey)[rewardIndex].pointsToUnlock;

    public AssistantProgressState GetAssistantProgressState(string assistantKey) =>
        progression.IsMaxPointsReached(assistantKey) ? AssistantProgressState.MaxPointsReached : AssistantProgressState.Default;

    /// <summary>-1 before the first.</summary>
    public int GetLastReachedStageIndex(string assistantKey) => progression.CountReachedStages(assistantKey) - 1;

    public int GetLevel(string assistantKey) => GetLastReachedStageIndex(assistantKey) + 2;
}
