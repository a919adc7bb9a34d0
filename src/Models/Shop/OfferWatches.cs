using Client.Player;
using Client.PlayerEventActions.Repository;
using Common.View.Configs;

namespace Client.PlayerEventActions.Actions
{
    /// <summary>Queues the offers that the lobby shows unasked.</summary>
    public static class OffersObserver
    {
        public static void Watch(IInternalController queue, IPlayer player, Reminder.Components reminder, ProgressionOffersConfig progressionConfig)
        {
            WatchBoostersOffers(queue, player.coreParametersBoostersOfferModel, player.coreParametersBoostersOfferEvents);
            WatchProgressionOffers(queue, player.progressionOffersModel, player.progressionOffersEvents, progressionConfig);
            WatchTimeOffers(queue, player.timeOffersModel, player.timeOffersEvents);
            WatchReminder<StarterPackWatch.WatchAction>(queue, reminder.starterPack);
            WatchReminder<BankruptcyOfferWatch.WatchAction>(queue, reminder.bankruptcyOffer);
            WatchReminder<HardOfferWatch.FirstWatchAction>(queue, reminder.hardOfferFirstWatch);
            WatchGift(new(queue), player.firstIapGiftModel, player.firstIapGiftEvents);
            WatchSequence(new(queue), player.offersToShowModel, player.offersToShowEvents);
        }

        private static void WatchBoostersOffers(
            IInternalController queue, Player.CoreParametersBoostersOffer.IModel model, Player.CoreParametersBoostersOffer.IEvents events)
        {
            var actions = new KeyedActions<string>(queue, model.GetUnwatchedOffersKeys(), key => new CoreParametersBoostersOfferWatch.FirstWatchAction(key));
            events.onActivated += actions.Add;
            events.onDeactivated += actions.TakeBack;
        }

        private static void WatchProgressionOffers(
            IInternalController queue, Player.ProgressionOffers.IModel model, Player.ProgressionOffers.IEvents events, ProgressionOffersConfig config)
        {
            var actions = new KeyedActions<string>(queue, model.GetUnwatchedOfferKeys(), key => new ProgressionOffersWatch.FirstWatchAction(key));
            events.onOfferActivated += key =>
            {
                if (!config.offersNotToShowOnActivate.Contains(key))
                    actions.Add(key);
            };
            events.onOfferExpired += actions.TakeBack;
            events.onOfferConsumed += (key, _) => actions.TakeBack(key);
        }

        private static void WatchTimeOffers(IInternalController queue, Player.Offers.TimeOffers.IModel model, Player.Offers.TimeOffers.IEvents events)
        {
            var actions = new KeyedActions<string>(queue, model.activeKeys, key =>
                model.FindAfterClubWatchKeys().Contains(key) ? new TimeOffersWatch.AfterClubWatchAction(key) : null);
            events.onOfferActivated += actions.Add;
            events.onOfferDeactivated += actions.TakeBack;
        }

        private static void WatchReminder<TAction>(IInternalController queue, Reminder.OfferReminder reminder) where TAction : IAction, new()
        {
            var slot = new ActionSlot(queue);
            reminder.onNeedShowChanged += Check;
            Check();

            void Check() => slot.Follow(reminder.needShow, new TAction());
        }

        private static void WatchGift(ActionSlot slot, Player.FirstIapGift.IModel model, Player.FirstIapGift.IEvents events)
        {
            events.onReached += Check;
            events.onConsumed += Check;
            Check();

            void Check() => slot.Follow(model.isReached, new FirstIapGiftWatch.ReachedWatchAction());
        }

        private static void WatchSequence(ActionSlot slot, Player.OffersToShow.IModel model, Player.OffersToShow.IEvents events)
        {
            events.onActivated += Check;
            events.onDeactivated += slot.TakeBack;
            Check();

            void Check()
            {
                if (model.GetOffersToShow() is { } offerKeys)
                    slot.Replace(new OffersSequenceWatch.WatchAction(offerKeys));
            }
        }
    }

    namespace CoreParametersBoostersOfferWatch
    {
        public sealed record FirstWatchAction(string offerKey) : IAction;
    }

    namespace ProgressionOffersWatch
    {
        public sealed record FirstWatchAction(string offerKey) : IAction;
    }

    namespace TimeOffersWatch
    {
        public sealed record AfterClubWatchAction(string offerKey) : IAction;
    }

    namespace StarterPackWatch
    {
        public sealed record WatchAction : IAction;
    }

    namespace BankruptcyOfferWatch
    {
        public sealed record WatchAction : IAction;
    }

    namespace HardOfferWatch
    {
        public sealed record FirstWatchAction : IAction;

        /// <summary>Would be shown after a match, in the company of another offer.</summary>
        public sealed record WatchAction : IAction;
    }

    namespace FirstIapGiftWatch
    {
        public sealed record ReachedWatchAction : IAction;
    }

    namespace OffersSequenceWatch
    {
        public sealed record WatchAction(string[] offerKeys) : IAction;
    }
}
