using Client.Player;
using Client.Ui.Views.Pve.Boosters;
using Client.Ui.Views.Pve.Goals;
using Client.Ui.Views.Pve.WinStreakBonus;
using Client.ViewConfigs.Pve;
using Common.Core.Configuration.Ball;
using Common.DataTypes.Pve;
using static Common.GameplayProtocols.Player.Pve.EpisodesProgress.EpisodeLevelContext;

namespace Client.ViewModels.Pve;

public sealed class PveBoostersViewModel(IPlayer player, DataModels.Timer.DataModel timer)
{
    public BoosterView CreateView(PveMetaBoosterType type, bool ticketsSelected) => player.pveBoosters[type] switch
    {
        { activityModel.isLocked: true } => new LockedBoosterView(),
        { freePeriodModel.expirationUtc: { } end } => new FreePeriodBoosterView(timer.CountDownTo(end)),
        var booster => new TicketsBoosterView(booster.ticketsModel.amount, ticketsSelected)
    };
}

public sealed class PveWinStreakBonusViewModel(IPlayer player, BallsConfig balls, MatchGoalsViewConfig goals)
{
    /// <summary>Until the bonus opens, the level's goals take its place.</summary>
    public WinStreakBonusViewBase CreateWinStreakBonusView() => player.pveWinStreakBonusModel is { isActive: true } bonus
        ? new WinStreakBonusView { winStreak = bonus.winStreak, maxWinStreak = bonus.maxWinStreak, currentBonusHits = bonus.currentBonusHits }
        : new WinStreakBonusLockedView { matchGoalViews = Array.ConvertAll(player.pveEpisodesProgressModel.currentEpisodeLevelContext.goals, GetMatchGoalView) };

    private MatchGoalView GetMatchGoalView(BaseGoal goal) => new()
    {
        valueText = $"{goal.targetCount}",
        icon = goal is PotXTypedBallsGoal typed ? balls.ballViews.First(view => view.id == typed.ballTargetKey).icon : goals.potXBallsGoalIcon
    };
}
