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
    private readonly LiveBadgesCounter _dailyCheckInBadgesCounter;
    private readonly LiveBadgesCounter _cuesCollectionProgressionBadgesCounter;
    private readonly LiveBadgesCounter _generalProgressRoadMapBadgesCounter;

    public BadgesCounterViewModel(ScenariosContext context)
    {
        var player = context.player;
        _dailyCheckInBadgesCounter = new(() => player.dailyCheckInModel.isActive ? context.dailyCheckInDataModel.GetReadyToCollectRewardsCount() : 0);
        player.dailyCheckInEvents.onChange += _dailyCheckInBadgesCounter.Notify;
        player.dailyCheckInEvents.onActivated += _dailyCheckInBadgesCounter.Notify;
        player.dailyCheckInEvents.onMinorRewardUnlocked += _dailyCheckInBadgesCounter.Notify;

        _cuesCollectionProgressionBadgesCounter = new(context.cuesCollectionProgressionStagesDataModel.GetReadyToCollectStagesCount);
        player.cuesCollectionProgressionEvents.onPointsAdded += _ => _cuesCollectionProgressionBadgesCounter.Notify();
        player.cuesCollectionProgressionEvents.onCollectedRewardsAdded += _ => _cuesCollectionProgressionBadgesCounter.Notify();

        _generalProgressRoadMapBadgesCounter = new(() => context.generalProgressRoadMapViewModel.GetSummaryView().availableToCollectRewards);
        player.generalProgressRewardsEvents.onRewardOpened += _ => _generalProgressRoadMapBadgesCounter.Notify();
        player.generalProgressRewardsEvents.onRewardCollected += _ => _generalProgressRoadMapBadgesCounter.Notify();

        rewardsBadgesCounter = new BadgesCounter(_cuesCollectionProgressionBadgesCounter, _dailyCheckInBadgesCounter, _generalProgressRoadMapBadgesCounter);
    }

    public IBadgesCounter rewardsBadgesCounter { get; }

    public BadgesCounterView GetBadgesCounterView() => new()
    {
        dailyCheckInBadgesCount = _dailyCheckInBadgesCounter.GetCount(),
        cuesCollectionProgressionBadgesCount = _cuesCollectionProgressionBadgesCounter.GetCount(),
        generalProgressBadgesCount = _generalProgressRoadMapBadgesCounter.GetCount()
    };
}
