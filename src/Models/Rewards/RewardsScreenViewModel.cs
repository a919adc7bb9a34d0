using Client.Scenarios;
using Client.Ui.Views.Rewards;
using Client.ViewModels.Badge;

namespace Client.ViewModels.Rewards;

public sealed class RewardsScreenViewModel(ScenariosContext context)
{
    public SectionModeRepository sectionModeRepository { get; } = new();

    public RewardsScreenView GetRewardScreenView() => new()
    {
        sectionMode = sectionModeRepository.currentMode,
        dailyCheckInView = context.player.dailyCheckInModel.isActive ? context.dailyCheckInViewModel.GetView() : null,
        cuesCollectionProgressionView = context.cuesCollectionProgressionViewModel.GenerateLastWatchedView(),
        generalProgressRoadMapView = context.generalProgressRoadMapViewModel.GetView(),
        badgesCounterView = context.rewardsBadgesCounterViewModel.GetBadgesCounterView()
    };
}

/// <summary>How many rewards wait on each tab, and on all of them.</summary>
public sealed class BadgesCounterViewModel
{
    private readonly LiveBadgesCounter _dailyCheckIn;
    private readonly LiveBadgesCounter _cuesCollection;
    private readonly LiveBadgesCounter _roadMap;

    public BadgesCounterViewModel(ScenariosContext context)
    {
        var player = context.player;
        _dailyCheckIn = new(() => player.dailyCheckInModel.isActive ? context.dailyCheckInDataModel.GetReadyToCollectRewardsCount() : 0);
        player.dailyCheckInEvents.onChange += _dailyCheckIn.Notify;
        player.dailyCheckInEvents.onActivated += _dailyCheckIn.Notify;
        player.dailyCheckInEvents.onMinorRewardUnlocked += _dailyCheckIn.Notify;

        _cuesCollection = new(context.cuesCollectionProgressionStagesDataModel.GetReadyToCollectStagesCount);
        player.cuesCollectionProgressionEvents.onPointsAdded += _ => _cuesCollection.Notify();
        player.cuesCollectionProgressionEvents.onCollectedRewardsAdded += _ => _cuesCollection.Notify();

        _roadMap = new(() => context.generalProgressRoadMapViewModel.GetSummaryView().availableToCollectRewards);
        player.generalProgressRewardsEvents.onRewardOpened += _ => _roadMap.Notify();
        player.generalProgressRewardsEvents.onRewardCollected += _ => _roadMap.Notify();

        rewardsBadgesCounter = new BadgesCounter(_cuesCollection, _dailyCheckIn, _roadMap);
    }

    public IBadgesCounter rewardsBadgesCounter { get; }

    public BadgesCounterView GetBadgesCounterView() => new()
    {
        dailyCheckInBadgesCount = _dailyCheckIn.GetCount(),
        cuesCollectionProgressionBadgesCount = _cuesCollection.GetCount(),
        generalProgressBadgesCount = _roadMap.GetCount()
    };
}
