using Client.GameplayNotificationsProviders;
using Client.Ui.Seasons;
using Client.Ui.Views.Seasons;
using Common.DataTypes;
using QuarnMobile.MathHelpers;
using TextFormatting;
using static Common.GameplayProtocols.Player.Missions.ServerContext;

namespace Client.ViewModels.Seasons;

/// <summary>Free missions come before those of the pass, and cheap ones before dear ones.</summary>
public sealed class MissionsViewModel(Scenarios.ScenariosContext context)
{
    private ActiveState state => context.player.missionModel.activeState!;
    private bool hasPass => context.player.seasonCoreModel.activeSeason is { passIsActive: true };
    private bool isPassOnSale => context.player.seasonCoreModel.activeSeason is { passIsActive: false, isPurchaseLocked: false };

    public SeasonMissionPoolView GetSeasonPoolView()
    {
        var (unknown, next) = (state.unknownMissions, state.nextSeasonsMissionsUtc);
        return new()
        {
            missionViews = GetMissionViews(MissionPool.Season),
            timeProvider = next is { } time ? context.timerDataModel.CountDownTo(time) : null,
            missionDummyViews = next == null ? [] :
            [
                .. GenerateDummyViews(unknown.normalFreeMissions, false, unknown.normalMissionTokens),
                .. GenerateDummyViews(unknown.hardFreeMissions, false, unknown.hardMissionTokens),
                .. GenerateDummyViews(unknown.normalPassMissions, true, unknown.normalMissionTokens),
                .. GenerateDummyViews(unknown.hardPassMissions, true, unknown.hardMissionTokens)
            ]
        };
    }

    public DailyMissionPoolView GetDailyMissionPoolView()
    {
        var count = context.missionsDataModel.GetPoolMissionsCount(MissionPool.Daily);
        var missing = state.maxDailyMissionsCount - count;
        return new()
        {
            missionViews = GetMissionViews(MissionPool.Daily),
            missionDummyViews = [.. GenerateDummyViews(missing, false, state.unknownMissions.dailyMissionTokens)],
            timeProvider = missing > 0 ? context.timerDataModel.CountDownTo(state.nextDailyMissionUtc) : null,
            missionsCount = count,
            maxMissionsCount = state.maxDailyMissionsCount
        };
    }

    public MissionView[] GetMissionViews(MissionPool pool) =>
    [
        .. state.missions.Where(mission => mission.Value.pool == pool).Select(mission => GenerateMissionView(mission.Key, mission.Value))
            .OrderBy(view => view.isPass).ThenBy(view => view.tokens)
    ];

    public MissionView GenerateMissionView(string missionKey, BaseClientMission clientMission)
    {
        var (goal, isLocked) = (GoalsRetriever.Retrieve(clientMission.rawGoal), clientMission.isPass && !hasPass);
        var config = context.configuration.missionsConfig.Find(clientMission.type);
        return new()
        {
            missionKey = missionKey,
            goal = goal,
            isPass = clientMission.isPass,
            lockedByPass = isLocked,
            offersPass = isLocked && isPassOnSale,
            tokens = clientMission.tokens,
            localizedDescription = GetLocalizedMissionDescription(config.localizationKey, clientMission, Goals.Read(goal).target),
            icon = config.icon,
            swapAvailable = !isLocked && !goal.achieved,
            clubNumber = (clientMission as ClubClientMission)?.clubIndex + 1
        };
    }

    public MissionDummyView GenerateDummyView(bool isPass, int tokens) =>
        new() { isPass = isPass, lockedByPass = isPass && !hasPass, offersPass = isPass && isPassOnSale, tokens = tokens };

    public MissionNotificationCardWidget.Context GetNotificationCard(MissionNotification notification) =>
        new(GenerateMissionView(notification.missionKey, notification.clientMission), notification.goal, notification.delta);

    /// <summary>For a match's result, which tells them in place of the pop-ups.</summary>
    public MissionNotificationCardWidget.Context[] ConsumeNotificationCards() =>
        Array.ConvertAll(context.gameplayNotificationsController.ConsumeNotifications<MissionNotification>(), GetNotificationCard);

    private IEnumerable<MissionDummyView> GenerateDummyViews(int count, bool isPass, int tokens) =>
        Enumerable.Range(0, count).Select(_ => GenerateDummyView(isPass, tokens));

    private string GetLocalizedMissionDescription(string key, BaseClientMission clientMission, long target)
    {
        var (goal, cues) = (clientMission is CollectSoftClientMission ? Shortening.Perform(target) : $"{target}", context.cueViewModel);
        object[] arguments = clientMission switch
        {
            ClubClientMission mission => [goal, DescribeClub(mission.clubIndex)],
            CollectCueCardsClientMission mission => [goal, cues.GetCueRarityLocalizedName(mission.rarity)],
            CollectAssistantPointsClientMission mission => [goal, context.assistantBaseViewModel.GetAssistantShortName(mission.assistantKey)],
            PlayMatchesWithAssistantClientMission mission => [goal, context.assistantBaseViewModel.GetAssistantShortName(mission.assistantKey)],
            WinMatchesInLimitedMovesClientMission mission => [goal, mission.movesLimit],
            TakeTrickShotClientMission mission => [goal, context.trickShotsViewModel.GetTrickShotLocalizedName(mission.trickShot)],
            PotBallClientMission mission => [mission.ballIndex, goal],
            PotBallWithCueClientMission mission => [cues.GetCueLocalizedName(mission.cueKey), goal],
            TakeHitWithCueClientMission mission => [cues.GetCueLocalizedName(mission.cueKey), goal],
            _ => [goal]
        };
        return context.localizationModel.Format(key, arguments);
    }

    private string DescribeClub(int clubIndex) =>
        clubIndex + 1 == context.player.clubsModel.clubsCount ? $"{clubIndex + 1}" : context.localizationModel.Format("MissionClubOrHigher", clubIndex + 1);
}
