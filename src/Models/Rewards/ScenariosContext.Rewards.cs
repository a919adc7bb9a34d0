namespace Client.Scenarios;

partial class ScenariosContext
{
    public DataModels.SlotLootBoxes.DataModel slotLootBoxesDataModel =>
        field ??= new(player, timerDataModel, globalContext.adMerraService.rewardedAdUnit.model);
    public ViewModels.SlotLootBoxes.ViewModel slotLootBoxesViewModel => field ??= new(this);
    public DataModels.SpinWheel.DataModel spinWheelDataModel => field ??= new(player);
    public ViewModels.SpinWheel.ViewModel spinWheelViewModel => field ??= new(this);
    public DataModels.DailyCheckIn.DataModel dailyCheckInDataModel => field ??= new(player.dailyCheckInModel, timerDataModel);
    public ViewModels.DailyCheckIn.ViewModel dailyCheckInViewModel => field ??= new(goodsViewModel, dailyCheckInDataModel);
    public DataModels.GeneralProgressRoadMap.DataModel generalProgressRoadMapDataModel => field ??= new(player);
    public ViewModels.GeneralProgressRoadMap.ViewModel generalProgressRoadMapViewModel => field ??= new(goodsViewModel, generalProgressRoadMapDataModel);
    public ViewModels.Rewards.CuesCollectionProgression.ViewModel cuesCollectionProgressionViewModel => field ??= new(this);
    public ViewModels.Rewards.BadgesCounterViewModel rewardsBadgesCounterViewModel => field ??= new(this);
    public ViewModels.Rewards.RewardsScreenViewModel rewardsScreenViewModel => field ??= new(this);
}
