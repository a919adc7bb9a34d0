/*
 * Builds the views of assistants in layers. PlayerAssistantViewModel collects the player's data
 * into an AssistantState, AssistantViewModel turns such a state into a view, and
 * PlayerAssistantProgressionViewModel adds a view for each reward stage. The points travel through
 * as an argument, so an assistant can be drawn at points other than its current ones. Ownership
 * decides which kind of view state results and which questions are put to the player's models.
 */
using Client.DataModels.Equipment;
using Client.Player;
using Client.Ui.Views.Equipment;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.MathHelpers;
using StageState = Client.Ui.Views.Equipment.BaseAssistantStageView.State;

namespace Client.ViewModels.Equipment.Assistant;

public sealed class PlayerAssistantProgressionViewModel(
    PlayerAssistantProgressionDataModel dataModel, Goods.ViewModel goodsViewModel, Player.AssistantsProgression.IModel progression)
{
    public BaseAssistantStageView[] GetStageViews(string assistantKey, int assistantPoints) =>
        [.. progression.GetStages(assistantKey).Select((_, index) => GetStageView(assistantKey, index, assistantPoints))];

    /// <summary>
    /// The index is a position in the assistant's own list of stages; one outside it throws.
    /// </summary>
    public BaseAssistantStageView GetStageView(string assistantKey, int stageIndex, int assistantPoints)
    {
        var stage = progression.GetStages(assistantKey)[stageIndex];
        return new GoodAssistantStageView
        {
            goodView = goodsViewModel.GetView(stage.reward),
            state = GetRewardViewState(assistantKey, stageIndex, assistantPoints),
            pointsToUnlock = stage.pointsToUnlock
        };
    }

    /// <summary>
    /// The order of the tests matters. Without a progression each reward is Locked, and a claimed
    /// one is Collected whatever the points. Unlocked is what remains: there is a progression, but
    /// the points are still below the threshold. With a threshold of 50, an unclaimed reward is
    /// Unlocked at 49 and ReadyToCollect at 50.
    /// </summary>
    public StageState GetRewardViewState(string assistantKey, int rewardIndex, int assistantPoints) =>
        !progression.HasProgression(assistantKey) ? StageState.Locked
        : progression.IsRewardClaimed(assistantKey, rewardIndex) ? StageState.Collected
        : dataModel.IsRewardReadyToClaim(assistantKey, rewardIndex, assistantPoints) ? StageState.ReadyToCollect
        : StageState.Unlocked;
}

/// <summary>Shows an assistant in any state, also that of an opponent's.</summary>
public sealed class AssistantViewModel(IPlayer player, AssistantBaseViewModel baseViewModel, PlayerAssistantProgressionViewModel progressionViewModel)
{
    public AssistantView CreateAssistantView(string assistantKey, AssistantState state) => new() { baseState = CreateViewState(assistantKey, state) };

    /// <summary>
    /// Ownership picks the subclass, and the fields shared by both are filled in afterwards, so an
    /// assistant that is not owned still shows its names, ability and stages.
    /// </summary>
    public AssistantView.BaseState CreateViewState(string assistantKey, AssistantState state)
    {
        AssistantView.BaseState view = state.isAssistantOwned
            ? new AssistantView.AvailableState
            {
                isSelected = state.isSelected,
                isWatched = state.isWatched,
                hasRewards = state.hasRewards,
                IsDischarged = state.IsDischarged,
                progressState = state.progressState,
                energyValue = state.energyValue,
                matchTokensMultiplier = state.matchTokensMultiplier
            }
            : new AssistantView.UnavailableState { lockedText = baseViewModel.GetAssistantLockedText() };
        view.assistantKey = assistantKey;
        view.assistantFullName = baseViewModel.GetAssistantFullName(assistantKey);
        view.assistantShortName = baseViewModel.GetAssistantShortName(assistantKey);
        view.assistantIcon = baseViewModel.GetAssistantIcon(assistantKey);
        view.abilityIcon = baseViewModel.GetAbilityIcon(assistantKey);
        view.abilityText = baseViewModel.GetAbilityDescription(assistantKey);
        // Whether a stage is open follows state.points, while whether its reward is claimed is
        // read from the progression model by key.
        view.rewardViews = progressionViewModel.GetStageViews(assistantKey, state.points);
        (view.points, view.level, view.maxEnergy, view.additionalEnergyCount) = (state.points, state.level, state.maxEnergy, state.additionalEnergyCount);
        // The two thresholds and the price are read from the player's models and do not depend on
        // the state passed in.
        view.currentRewardPointsToUnlock = player.assistantsProgressionModel.GetCurrentRewardPointsToUnlock(assistantKey);
        view.nextRewardPointsToUnlock = player.assistantsProgressionModel.GetNextRewardPointsToUnlock(assistantKey);
        view.rechargeTokenPrice = player.assistantsEnergyModel.rechargeTokenPrice;
        return view;
    }

    /// <summary>
    /// Carries plain values from whoever knows the assistant to CreateViewState. Fields left unset
    /// keep their defaults, such as false and 0. Selection, watched and reward flags, discharge,
    /// progress state, energy value and multiplier reach the view only when isAssistantOwned is
    /// true.
    /// </summary>
    public sealed class AssistantState
    {
        public bool isAssistantOwned;
        public int points;
        public bool isSelected;
        public bool isWatched;
        public bool hasRewards;
        public int energyValue;
        public int maxEnergy;
        public int additionalEnergyCount;
        public AssistantProgressState progressState;
        public int level;
        public bool IsDischarged;
        /// <summary>
        /// Null when no multiplier applies to this assistant.
        /// </summary>
        public Multiplier? matchTokensMultiplier;
    }
}

/// <summary>Shows the player's own.</summary>
public sealed class PlayerAssistantViewModel(IPlayer player, PlayerAssistantProgressionDataModel progressionDataModel, AssistantViewModel assistantViewModel)
{
    private Player.AssistantsProgression.IModel progression => player.assistantsProgressionModel;

    /// <summary>
    /// Points are asked for only if there is a progression; otherwise the assistant is shown with
    /// 0.
    /// </summary>
    public AssistantView GetAssistant(string assistantKey) =>
        GetAssistantViewByPoints(assistantKey, progression.HasProgression(assistantKey) ? progression.GetPoints(assistantKey) : 0);

    public AssistantView GetAssistant(AssistantClientGood good) => GetAssistant(good.assistantKey);

    /// <summary>
    /// Replaces only the points: ownership, energy and selection are still the current ones.
    /// </summary>
    public AssistantView GetAssistantViewByPoints(string assistantKey, int assistantPoints) => assistantViewModel.CreateAssistantView(
        assistantKey, GetAssistantState(assistantKey, player.assistantsCollectionModel.IsAssistantOwned(assistantKey), assistantPoints));

    /// <summary>
    /// The caller states the ownership, and the flags for selection, watching and rewards are
    /// looked up only if it is true, since &amp;&amp; stops at a false isOwned. Maximum and
    /// additional energy are read in either case. The level and progress state come from the
    /// progression model and not from assistantPoints. The multiplier is set only when the active
    /// season names this same assistant.
    /// </summary>
    public AssistantViewModel.AssistantState GetAssistantState(string assistantKey, bool isOwned, int assistantPoints)
    {
        // An assistant that is not owned gets 0 energy and so counts as discharged below, but
        // CreateViewState does not pass that flag on for it.
        var energy = isOwned ? player.assistantsEnergyModel.GetEnergyValue(assistantKey) : 0;
        return new()
        {
            isAssistantOwned = isOwned,
            points = assistantPoints,
            isSelected = isOwned && player.deckModel.IsAssistantSelected(assistantKey),
            isWatched = isOwned && player.assistantsCollectionModel.IsAssistantWatched(assistantKey),
            hasRewards = isOwned && progression.HasRewardToClaim(assistantKey),
            energyValue = energy,
            maxEnergy = player.assistantsEnergyModel.GetMaxEnergy(assistantKey),
            additionalEnergyCount = player.assistantsEnergyModel.GetAdditionalEnergyCount(assistantKey),
            progressState = isOwned ? progressionDataModel.GetAssistantProgressState(assistantKey) : AssistantProgressState.Default,
            level = progressionDataModel.GetLevel(assistantKey),
            IsDischarged = energy == 0,
            matchTokensMultiplier = player.seasonCoreModel.activeSeason?.assistant is { } ofTheDay && ofTheDay.assistantKey == assistantKey
                ? ofTheDay.matchTokensMultiplier
                : null
        };
    }
}
