using Client.Promotions;

namespace Client.Scenarios;

partial class ScenariosContext
{
    public PromotionsChannel promotionsChannel => field ??= new(offerPromotionProviders, new(globalContext.random.Next()));
    public PromotionsChannel eventsPromotionsChannel => field ??= new(eventPromotionProviders, new(globalContext.random.Next()));

    // one line a provider
    private IProvider[] offerPromotionProviders =>
    [
        new Promotions.FirstIapGift.Promotion(this),
        softCurrencyAdPromotion,
        .. OfferPromotion.CreateAll(this),
    ];

    private IProvider[] eventPromotionProviders =>
    [
        new Promotions.SpinWheel.Promotion(this),
        new Promotions.BullsEye.Promotion(this),
        new Promotions.WinStreak.Promotion(this),
        new Promotions.VipBrawl.Promotion(this),
    ];
}
