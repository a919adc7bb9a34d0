using Client.PlayerEventActions.Repository;

namespace Client.PlayerEventActions.Actions.SpinWheelDailyWatch
{
    public sealed record WatchAction : IAction;

    public static class NeedWatchObserver
    {
        public static void Watch(IInternalController queue, Player.SpinWheelDailyWatch.IModel model)
        {
            if (model.needWatch)
                queue.AddAction(new WatchAction());
        }
    }
}

namespace Client.PlayerEventActions.Actions.DailyCheckInUnlockingReward
{
    /// <summary>A day's reward waits that the player has not seen.</summary>
    public sealed record MinorRewardUnlock : IAction;

    public static class Observer
    {
        public static void Watch(IInternalController queue, Player.DailyCheckIn.IModel model, Player.DailyCheckIn.IEvents events, bool isOnboardingFinished)
        {
            var slot = new ActionSlot(queue);
            slot.Follow(isOnboardingFinished && model.availableState is { isWatched: false }, new MinorRewardUnlock());
            events.onActivated += () => slot.Add(new MinorRewardUnlock());
            events.onMinorRewardUnlocked += () => slot.Add(new MinorRewardUnlock());
            events.onNewRewardWatched += slot.TakeBack;
        }
    }
}
