using Client.Promotions;

namespace Client.Scenarios;

partial class ScenariosContext
{
    public PromotionsChannel promotionsChannel => field ??= new(offerPromotionProviders, globalContext.random);
    public PromotionsChannel eventsPromotionsChannel => field ??= new(eventPromotionProviders, globalContext.random);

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
