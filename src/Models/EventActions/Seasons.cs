using Client.PlayerEventActions.Repository;

namespace Client.PlayerEventActions.Actions.SeasonStartWatch
{
    public sealed record WatchAction : IAction;

    public static class Observer
    {
        public static void Watch(IInternalController queue, Player.SeasonCore.IModel model, Player.SeasonCore.IEvents events)
        {
            var slot = new ActionSlot(queue);
            events.onSeasonChanged += Check;
            events.onFirstActivationWatched += Check;
            events.onWatched += slot.TakeBack;
            Check();

            void Check() => slot.Follow(model.activeSeason is { needShowStartMenu: true }, new WatchAction());
        }
    }
}

namespace Client.PlayerEventActions.Actions.SeasonProgressWatch
{
    public sealed record FirstWatchAction(int watchStageIndex) : IAction;

    public static class Observer
    {
        public static void Watch(IInternalController queue, Player.SeasonCore.IModel model, Player.SeasonCore.IEvents events)
        {
            var (slot, data) = (new ActionSlot(queue), new DataModels.SeasonsDataModel(model));
            events.onTokensChanged += Check;
            events.onSeasonChanged += slot.TakeBack;
            events.onActivatePass += slot.TakeBack;
            events.onPassPurchaseLocked += slot.TakeBack;
            Check();

            void Check()
            {
                if (model.activeSeason is { passIsActive: false, isPurchaseLocked: false, nextNeedWatchProgressionStageIndex: { } due }
                    && data.GetMaxAvailableStageIndex() >= due)
                    slot.Replace(new FirstWatchAction(data.GetMaxAvailableStageIndex()));
            }
        }
    }
}

namespace Client.PlayerEventActions.Actions.LastChanceWatch
{
    public sealed record WatchAction : IAction;

    public static class Observer
    {
        public static void Watch(IInternalController queue, Player.LastChance.IModel model, Player.LastChance.IEvents events)
        {
            var slot = new ActionSlot(queue);
            events.onSet += Check;
            events.onWatched += Check;
            events.onRecalled += Check;
            Check();

            void Check() => slot.Follow(model.hasOffer, new WatchAction());
        }
    }
}
