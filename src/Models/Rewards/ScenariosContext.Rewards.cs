namespace Client.Scenarios;

partial class ScenariosContext
{
    public DataModels.SlotLootBoxes.DataModel slotLootBoxesDataModel { get; }
    public ViewModels.SlotLootBoxes.ViewModel slotLootBoxesViewModel { get; }
    public DataModels.SpinWheel.DataModel spinWheelDataModel { get; }
    public ViewModels.SpinWheel.ViewModel spinWheelViewModel { get; }
    public DataModels.DailyCheckIn.DataModel dailyCheckInDataModel { get; }
    public ViewModels.DailyCheckIn.ViewModel dailyCheckInViewModel { get; }
    public DataModels.GeneralProgressRoadMap.DataModel generalProgressRoadMapDataModel { get; }
    public ViewModels.GeneralProgressRoadMap.ViewModel generalProgressRoadMapViewModel { get; }
    public ViewModels.Rewards.CuesCollectionProgression.ViewModel cuesCollectionProgressionViewModel { get; }
    public ViewModels.Rewards.BadgesCounterViewModel rewardsBadgesCounterViewModel { get; }
    public ViewModels.Rewards.RewardsScreenViewModel rewardsScreenViewModel { get; }
}
