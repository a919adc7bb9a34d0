using Client.Player;
using Client.PlayerEventActions.Repository;
using Client.Ui.Views.Promotions;

namespace Client.Promotions.BullsEye
{
    public sealed class Promotion : BasePromotionProvider
    {
        private readonly Scenarios.ScenariosContext _context;

        public Promotion(Scenarios.ScenariosContext context) : base(context.configuration.promotionsConfig.bullsEyePromotion)
        {
            _context = context;
            var player = context.player;
            player.bullsEyeEvents.onBecameAvailable += Refresh;
            player.bullsEyeEvents.onTableProgressChanged += Refresh;
            player.bullsEyeEvents.onRotationUtcChanged += Refresh;
            player.bullsEyeFreeTokensEvents.onTokensAmountChanged += Refresh;
            player.bullsEyePaidTokensEvents.onTokensAmountChanged += Refresh;
            Refresh();

            void Refresh() => this.Refresh(player.bullsEyeModel.isAvailable);
        }

        public override BasePromotionView GetView() => _context.player switch
        {
            { bullsEyeModel.isAvailable: false } => new UnavailableEyePromotionView(),
            { bullsEyeFreeTokensModel.tokensAmount: > 0 } => new FreeAttemptEyePromotionView(),
            { bullsEyePaidTokensModel.tokensAmount: > 0 and var tokens } => new PaidAttemptEyePromotionView { tokensAmount = tokens },
            var player => new WaitForRotationPromotionView
            {
                nextRotationTimeProvider = _context.timerDataModel.CountDownTo(player.bullsEyeModel.nextRotationUtc)
            }
        };
    }
}

namespace Client.PlayerEventActions.Actions.BullsEyeDailyWatch
{
    public sealed record WatchAction : IAction;

    public static class NeedWatchObserver
    {
        public static void Watch(IInternalController queue, IPlayer player)
        {
            if (player.bullsEyeModel is { isAvailable: true } model && player.bullsEyeFreeTokensModel.tokensAmount >= model.freeTokensAttemptCost)
                queue.AddAction(new WatchAction());
        }
    }
}

namespace Client.PlayerEventActions.Actions.BullsEyeDeferredRewards
{
    /// <summary>The last session has ended between a hit and its reward.</summary>
    public sealed record CollectRewardsAction : IAction;

    public static class Observer
    {
        public static void Watch(IInternalController queue, Player.BullsEye.IModel model)
        {
            if (model.hasDeferredRewards)
                queue.AddAction(new CollectRewardsAction());
        }
    }
}
