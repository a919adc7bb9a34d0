using Client.DataModels.Leagues;
using Client.Player;
using Client.PlayerEventActions.Repository;
using Common.GameplayProtocols.Player.NewestLeagues;

namespace Client.PlayerEventActions.Actions.Leagues;

public sealed record LeagueFinishedAction : IAction;

public sealed record LeagueForcePromotionAction : IAction;

public sealed record LeaguePositionUpAction(CurrentLeagueData currentLeagueData, long newPlaceNumber) : IAction;

public sealed record FirstLeagueFinishedAction : IAction;

public sealed record FirstLeaguePositionUpAction(CurrentLeagueData currentLeagueData, long newPlaceNumber) : IAction;

public static class Observer
{
    public static void Watch(IInternalController queue, IPlayer player, LeaguesPlacesCacheController places)
    {
        var (finished, promoted, risen) = (new ActionSlot(queue), new ActionSlot(queue), new ActionSlot(queue));
        places.onPlayerPlaceNumberUp += (board, place) => risen.Add(new LeaguePositionUpAction(board, place));
        player.newestLeaguesEvents.onLeagueStateChanged += Check;
        Check();

        void Check()
        {
            finished.Follow(player.newestLeaguesModel.IsInActiveTypedState<ActiveStateInfo.WaitApplyResultState>(), new LeagueFinishedAction());
            promoted.Follow(player.newestLeaguesModel.IsInActiveTypedState<ActiveStateInfo.WaitApplyForcePromoteResultState>(), new LeagueForcePromotionAction());
            risen.TakeBack();
        }
    }
}

public static class FirstLeagueObserver
{
    public static void Watch(IInternalController queue, IPlayer player, LeaguesPlacesCacheController places)
    {
        var (league, finished, risen) = (player.firstLeagueTutorialModel, new ActionSlot(queue), new ActionSlot(queue));
        places.onPlayerPlaceNumberUp += (board, place) => risen.Add(new FirstLeaguePositionUpAction(board, place));
        player.firstLeagueTutorialEvents.onLeagueStateChanged += Check;
        Check();

        void Check()
        {
            finished.Follow(league.isCollectRewardState, new FirstLeagueFinishedAction());
            if (!league.isRunning)
                risen.TakeBack();
        }
    }
}
