using Client.DataModels.Equipment;
using Client.Player;

namespace Client.DataModels.Tutorials
{
    /// <summary>Which tutorials are due. Each answer looks at its own tutorials only; the flows put them in order.</summary>
    public sealed class TutorialsDataModel(IPlayer player, PlayerAssistantDataModel assistantDataModel, Equipment.Cue.DataModel cueDataModel)
    {
        private Player.SlotLootBoxes.IModel slots => player.slotLootBoxesModel;
        private Player.FirstLeagueTutorial.IModel league => player.firstLeagueTutorialModel;

        public bool IsFirstStageOnboardingTutorialAvailable() => !player.introTutorialModel.isFinished || !player.firstMatchTutorialModel.isFinished;

        public bool IsSecondStageOnboardingTutorialAvailable() => !player.selectAvatarAndNicknameTutorialModel.isFinished
            || !player.сueGiftTutorialModel.isFinished || !player.secondMatchTutorialModel.isFinished || league.needFirstProgressWatch;

        public bool IsThirdStageOnboardingTutorialAvailable() => league.needSecondProgressWatch;

        public bool IsOnboardingFinished() => league.isRegularState || league.isFinishedState || league.isCollectRewardState;

        public bool IsFirstOpenLootboxTutorialAvailable()
            => player.firstLootBoxOpenTutorialModel is { isFinished: false } tutorial && slots.HasLootBoxWithKey(tutorial.lootBoxKey);

        public int GetFirstOpeLootBoTutorialSlotIndex() => slots.GetFirstLootBoxWithKey(player.firstLootBoxOpenTutorialModel.lootBoxKey);

        public bool IsWelcomeLootboxTutorialAvailable() => player.firstLootBoxOpenTutorialModel.isFinished
            && player.welcomeLootBoxOpenTutorialModel is { isFinished: false } tutorial && slots.HasRewardPresetKey(tutorial.lootBoxKey);

        public int GetWelcomeLootBoTutorialSlotIndex() => slots.GetFirstRewardPresetKey(player.welcomeLootBoxOpenTutorialModel.lootBoxKey);

        public bool IsUpgradeCueTutorialAvailable() => !player.upgradeCueTutorialModel.isFinished && cueDataModel.HasAvailableCuesToUpgrade();

        public bool IsCueUpgradeHardModeRequired() => player.upgradeCueTutorialModel.isHardModeForced;

        public bool IsPlayMatchMotivationTutorialAvailable() => !player.thirdMatchTutorialModel.isFinished;

        public bool IsSelectAssistantTutorialAvailable() => assistantDataModel.HasAssistants() && !player.selectAssistantTutorialModel.isFinished;

        public string GetSelectAssistantTutorialTargetAssistantKey() => player.assistantsCollectionModel.ownedAssistantKeys[0];

        public bool IsCoreParametersBoosterSelectTutorialAvailable()
            => GetTargetCoreParameterBoosterKeyForSelect() != null && !player.coreParametersBoosterSelectTutorialModel.isFinished;

        /// <summary>The held booster with the most levels; of equals, the first.</summary>
        public string? GetTargetCoreParameterBoosterKeyForSelect() => player.coreParametersBoostersModel.boosters
            .Where(booster => booster.Value.count > 0).OrderByDescending(booster => booster.Value.buffs.Sum(buff => buff.levelIndex))
            .Select(booster => booster.Key).FirstOrDefault();
    }
}

namespace Client.Scenarios
{
    partial class ScenariosContext
    {
        public DataModels.Tutorials.TutorialsDataModel tutorialsDataModel => field ??= new(player, playerAssistantDataModel, cueDataModel);
    }
}
