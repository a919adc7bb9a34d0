namespace Client.Player;

public partial interface IPlayer
{
    SlotLootBoxes.IModel slotLootBoxesModel { get; }
    SlotLootBoxes.IController slotLootBoxesController { get; }
    SlotLootBoxes.IAccelerationHardBuyer slotLootBoxesAccelerationHardBuyer { get; }
    SlotLootBoxes.IEvents slotLootBoxesEvents { get; }
    SlotLootBoxesAdsTimeSkipper.IModel slotLootBoxesAdsTimeSkipperModel { get; }
    SlotLootBoxesAdsTimeSkipper.IController slotLootBoxesAdsTimeSkipperController { get; }
    SlotLootBoxesAdsTimeSkipper.IEvents slotLootBoxesAdsTimeSkipperEvents { get; }
    LootBoxExtraSlot.IModel lootBoxExtraSlotModel { get; }
    LootBoxExtraSlot.IController lootBoxExtraSlotController { get; }
    SpinWheel.IModel spinWheelModel { get; }
    SpinWheel.IController spinWheelController { get; }
    SpinWheel.IEvents spinWheelEvents { get; }
    SpinWheelSeasonBonus.IModel spinWheelSeasonBonusModel { get; }
    SpinWheelSeasonBonus.IEvents spinWheelSeasonBonusEvents { get; }
    SpinWheelDailyWatch.IModel spinWheelDailyWatchModel { get; }
    DailyCheckIn.IModel dailyCheckInModel { get; }
    DailyCheckIn.IController dailyCheckInController { get; }
    DailyCheckIn.IEvents dailyCheckInEvents { get; }
    GeneralProgressRewards.IModel generalProgressRewardsModel { get; }
    GeneralProgressRewards.IController generalProgressRewardsController { get; }
    GeneralProgressRewards.IEvents generalProgressRewardsEvents { get; }
    GeneralProgressRoadMap.IModel generalProgressRoadMapModel { get; }
    GeneralProgressRoadMap.IController generalProgressRoadMapController { get; }
    CuesCollectionProgressionTutorial.IModel cuesCollectionProgressionTutorialModel { get; }
    CuesCollectionProgressionTutorial.IController cuesCollectionProgressionTutorialController { get; }
}

partial class Player
{
    private readonly SlotLootBoxes.PlayerComponent _slotLootBoxes;
    private readonly SlotLootBoxesAdsTimeSkipper.PlayerComponent _slotLootBoxesAdsTimeSkipper;
    private readonly LootBoxExtraSlot.PlayerComponent _lootBoxExtraSlot;
    private readonly SpinWheel.PlayerComponent _spinWheel;
    private readonly SpinWheelSeasonBonus.PlayerComponent _spinWheelSeasonBonus;
    private readonly SpinWheelDailyWatch.PlayerComponent _spinWheelDailyWatch;
    private readonly DailyCheckIn.PlayerComponent _dailyCheckIn;
    private readonly GeneralProgressRewards.PlayerComponent _generalProgressRewards;
    private readonly GeneralProgressRoadMap.PlayerComponent _generalProgressRoadMap;
    private readonly CuesCollectionProgressionTutorial.PlayerComponent _cuesCollectionProgressionTutorial;

    public SlotLootBoxes.IModel slotLootBoxesModel => _slotLootBoxes;
    public SlotLootBoxes.IController slotLootBoxesController => _slotLootBoxes;
    public SlotLootBoxes.IAccelerationHardBuyer slotLootBoxesAccelerationHardBuyer => _slotLootBoxes;
    public SlotLootBoxes.IEvents slotLootBoxesEvents => _slotLootBoxes;
    public SlotLootBoxesAdsTimeSkipper.IModel slotLootBoxesAdsTimeSkipperModel => _slotLootBoxesAdsTimeSkipper;
    public SlotLootBoxesAdsTimeSkipper.IController slotLootBoxesAdsTimeSkipperController => _slotLootBoxesAdsTimeSkipper;
    public SlotLootBoxesAdsTimeSkipper.IEvents slotLootBoxesAdsTimeSkipperEvents => _slotLootBoxesAdsTimeSkipper;
    public LootBoxExtraSlot.IModel lootBoxExtraSlotModel => _lootBoxExtraSlot;
    public LootBoxExtraSlot.IController lootBoxExtraSlotController => _lootBoxExtraSlot;
    public SpinWheel.IModel spinWheelModel => _spinWheel;
    public SpinWheel.IController spinWheelController => _spinWheel;
    public SpinWheel.IEvents spinWheelEvents => _spinWheel;
    public SpinWheelSeasonBonus.IModel spinWheelSeasonBonusModel => _spinWheelSeasonBonus;
    public SpinWheelSeasonBonus.IEvents spinWheelSeasonBonusEvents => _spinWheelSeasonBonus;
    public SpinWheelDailyWatch.IModel spinWheelDailyWatchModel => _spinWheelDailyWatch;
    public DailyCheckIn.IModel dailyCheckInModel => _dailyCheckIn;
    public DailyCheckIn.IController dailyCheckInController => _dailyCheckIn;
    public DailyCheckIn.IEvents dailyCheckInEvents => _dailyCheckIn;
    public GeneralProgressRewards.IModel generalProgressRewardsModel => _generalProgressRewards;
    public GeneralProgressRewards.IController generalProgressRewardsController => _generalProgressRewards;
    public GeneralProgressRewards.IEvents generalProgressRewardsEvents => _generalProgressRewards;
    public GeneralProgressRoadMap.IModel generalProgressRoadMapModel => _generalProgressRoadMap;
    public GeneralProgressRoadMap.IController generalProgressRoadMapController => _generalProgressRoadMap;
    public CuesCollectionProgressionTutorial.IModel cuesCollectionProgressionTutorialModel => _cuesCollectionProgressionTutorial;
    public CuesCollectionProgressionTutorial.IController cuesCollectionProgressionTutorialController => _cuesCollectionProgressionTutorial;
}
