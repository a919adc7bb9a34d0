using Client.Player;
using AnalyticsSchema = Client.Services.Pushmetry.Analytics.Schema;
using AttributionSchema = Client.Services.TrackWell.Schema;

namespace Client.Analytics.MonetizationCounter;

/// <summary>Tells the outside services when a player passes a milestone of ads watched or money spent.</summary>
public static class Analytics
{
    private const int PayerPurchasesCount = 3;
    private const float RevenueMilestone = 5;

    public static void Watch(IPlayer player, QuarnMobile.TrackWell.IController attribution, QuarnMobile.Pushmetry.Analytics.ISender analytics)
    {
        player.adViewsCounterEvents.onAdRewardedCounterChanged += OnAdRewarded;
        player.iapPurchasesCounterEvents.onIapPurchasesCounterChanged += OnPurchased;
        player.iapCurrencyBuyerAnalyticsEvents.onIapPurchasesRevenueChanged += OnRevenueChanged;

        void OnAdRewarded()
        {
            SendCombinedCount();
            var count = player.adViewsCounterModel.adRewardedCount;
            if (count is not (1 or 3 or 5))
                return;
            analytics.Push(AnalyticsSchema.CreateAdViewedEvent(count));
            attribution.SendEvent(count switch
            {
                1 => AttributionSchema.CreateAdViewed1Event(),
                3 => AttributionSchema.CreateAdViewed3Event(),
                _ => AttributionSchema.CreateAdViewed5Event()
            });
        }

        void OnPurchased()
        {
            SendCombinedCount();
            if (player.iapPurchasesCounterModel.iapPurchasesCount != PayerPurchasesCount)
                return;
            analytics.Push(AnalyticsSchema.CreateIapPurchasesEvent(PayerPurchasesCount));
            attribution.SendEvent(AttributionSchema.CreateIapPurchases3Event());
        }

        void OnRevenueChanged()
        {
            if (player.iapCurrencyBuyerModel is not { iapPurchasesTotalAmount5Sent: false, iapPurchasesTotalRevenue: >= RevenueMilestone })
                return;
            analytics.Push(AnalyticsSchema.CreateIapPurchasesTotalAmountEvent(RevenueMilestone));
            attribution.SendEvent(AttributionSchema.CreateIapPurchasesTotalAmount5Event());
            player.iapCurrencyBuyerController.SetIapPurchasesTotalAmount5Sent();
        }

        void SendCombinedCount() => attribution.SendEvent(
            AttributionSchema.CreateAdRewardedAndIapEvent(player.adViewsCounterModel.adRewardedCount + player.iapPurchasesCounterModel.iapPurchasesCount));
    }
}
