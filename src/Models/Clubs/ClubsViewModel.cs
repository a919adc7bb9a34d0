using Client.DataModels;
using Client.DataModels.CuesCollectionProgression;
using Client.Player;
using Client.Ui.Clubs;
using Client.Ui.Views.Clubs;
using Client.Ui.Views.Seasons;
using Common.View.Configs;

namespace Client.ViewModels.Clubs;

public sealed class ViewModel(
    IPlayer player,
    ClubViewsConfig clubViewsConfig,
    QuarnMobile.Localization.IModel localizationModel,
    ClubMaxProgressRewards.ViewModel clubMaxProgressRewardsViewModel,
    StagesDataModel stagesDataModel,
    ClubUnlockingDataModel clubUnlockingDataModel)
{
    private readonly Player.Clubs.IModel _clubs = player.clubsModel;
    private readonly Player.ClubUnlocking.IModel _unlocking = player.clubUnlockingModel;

    public BaseMatchEntryContext[] GetAllClubs(SeasonTokensForWinningView? seasonTokens = null) =>
        [.. Enumerable.Range(0, _clubs.clubsCount).Select(clubIndex => GetClubWidgetContext(clubIndex, IClubWidget.AnimationMode.Animator, seasonTokens))];

    public ClubWidget.Context GetClubWidgetContext(int clubIndex, IClubWidget.AnimationMode animationMode, SeasonTokensForWinningView? seasonTokens = null) =>
        new() { club = GetClub(clubIndex), animationMode = animationMode, seasonTokensForWinningView = seasonTokens ?? new() };

    public Club GetClub(int clubIndex)
    {
        var (view, conditions) = (clubViewsConfig.clubViews[clubIndex], _unlocking.clubConfigs[clubIndex]);
        return new Club
        {
            clubIndex = clubIndex,
            clubMatchConfig = player.clubMatchModel.clubMatchConfigs[clubIndex],
            clubPoints = _clubs.GetClubPoints(clubIndex),
            maxClubPoints = _clubs.clubConfigs[clubIndex].maxPoints,
            totalClubPointsToUnlock = conditions.totalClubPointsToUnlock,
            cuesCollectionLevelToUnlock = conditions.cuesCollectionLevelToUnlock,
            ratingConditionUnlocked = clubUnlockingDataModel.IsRatingConditionUnlockedAndWatched(clubIndex),
            cuesCollectionLevelConditionUnlocked = IsCuesCollectionLevelConditionUnlocked(clubIndex),
            isUnlocked = _clubs.IsClubUnlocked(clubIndex),
            maxProgressRewardsView = clubMaxProgressRewardsViewModel.GetView(clubIndex),
            logo = view.logo,
            backgroundGradient = view.backgroundGradient,
            panelColor = view.panelColor,
            shortRulesDescription = localizationModel.GetText(view.shortRulesLocalizationKey),
            rules = Array.ConvertAll(view.rules, GetClubRuleView)
        };
    }

    public RuleView GetClubRuleView(ClubRule rule) =>
        new() { label = localizationModel.GetText(rule.labelLocalizationKey), value = localizationModel.GetText(rule.valueLocalizationKey) };

    public bool IsClubRatingConditionReached(int clubIndex) => _clubs.GetTotalPoints() >= _unlocking.clubConfigs[clubIndex].totalClubPointsToUnlock;

    public bool IsCuesCollectionLevelConditionReached(int clubIndex) =>
        stagesDataModel.GetCurrentCuesCollectionLevel() >= _unlocking.clubConfigs[clubIndex].cuesCollectionLevelToUnlock;

    public bool IsAnyConditionReached(int clubIndex) => IsClubRatingConditionReached(clubIndex) || IsCuesCollectionLevelConditionReached(clubIndex);

    /// <summary>The player has been shown that it is met.</summary>
    public bool IsCuesCollectionLevelConditionUnlocked(int clubIndex) => clubIndex <= _unlocking.cuesCollectionLevelConditionWatchedMaxClubIndex;

    public bool IsClubRatingConditionNew(int clubIndex) =>
        IsClubRatingConditionReached(clubIndex) && !clubUnlockingDataModel.IsRatingConditionUnlockedAndWatched(clubIndex);

    public bool IsCuesCollectionLevelConditionNew(int clubIndex) =>
        IsCuesCollectionLevelConditionReached(clubIndex) && !IsCuesCollectionLevelConditionUnlocked(clubIndex);

    public bool IsAnyClubUnlockAnimationReadyToShow()
    {
        if (_unlocking.hasUnlockableClub)
            return true;
        for (var clubIndex = _clubs.maxUnlockedClubIndex + 1; clubIndex < _clubs.clubsCount; clubIndex++)
        {
            if (IsClubRatingConditionNew(clubIndex) || IsCuesCollectionLevelConditionNew(clubIndex))
                return true;
            if (!IsAnyConditionReached(clubIndex))
                break;
        }
        return false;
    }
}
