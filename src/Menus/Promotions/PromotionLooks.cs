using Art.Events;
using Art.Theme;
using Client.Ui.Views.Promotions;
using Common.Localization;

namespace Client.Ui.Promotions;

internal static class PromotionLooks
{
    public static PosterLook wheel => new(Palette.challenge, "wheel", "EventSpinWheel");
    public static PosterLook premiumWheel => wheel with { color = Palette.season };
    public static PosterLook bullsEye => new(Palette.dailyRack, "token bullseye free", "BullsEye");
    public static PosterLook paidBullsEye => new(Palette.wine, "token bullseye paid", "BullsEye");
    public static PosterLook winStreak => new(Palette.offer, EventLook.ember.logo, "EventWinStreak");
    public static PosterLook vipBrawl => new(Palette.season, EventLook.brawl.logo, "EventVipBrawl");
    public static PosterLook placeholder => new(Palette.challenge, "wheel", "LockedMiniGamesTitle", Texts.Get("PromotionPlaceholder")) { isLocked = true };

    public static PosterLook Of(BasePromotionView promotionView) => promotionView switch
    {
        FirstIapGiftPromotionView { isReached: true } => Offer("gift", "PromotionFirstGift", "PromotionFirstGiftReached") with { isFree = true },
        FirstIapGiftPromotionView => Offer("gift", "PromotionFirstGift", "PromotionFirstGiftText"),
        ProgressionOfferPromotionView view => Offer("", "PromotionProgression") with { background = view.offerBackground, timeLeft = view.timeLeftProvider },
        CoreParametersBoostersOfferPromotionView view => Offer("", "PromotionBoosters") with { background = view.background },
        SoftCurrencyAdPromotionView => Offer("video", "PromotionAd", "PromotionAdText") with { color = Palette.dailyRack },
        StarterPackPromotionView view => Offer("gems 3", "PromotionStarterPack") with { timeLeft = view.timeLeftProvider },
        BankruptcyOfferPromotionView view => Offer("coins 4", "PromotionBankruptcy") with { color = Palette.wine, timeLeft = view.timeLeftProvider },
        HardOfferPromotionView view => Offer("gems 4", "PromotionHardOffer") with { color = Palette.season, timeLeft = view.timeLeftProvider },
        TimeOfferPromotionView view => Offer("", view.localizedKey) with { background = view.sprite, timeLeft = view.timeLeftProvider },

        FreeAttemptEyePromotionView => bullsEye with { isFree = true },
        PaidAttemptEyePromotionView view => paidBullsEye with { status = Texts.Get("EventTokenReady"), count = view.tokensAmount },
        WaitForRotationPromotionView view => paidBullsEye with { status = Texts.Get("EventNextFree"), timeLeft = view.nextRotationTimeProvider },
        FreeBasicWheelPromotionView or BasicWheelPromotionView => wheel with { isFree = true },
        PremiumWheelPromotionView view => premiumWheel with { status = Texts.Get("EventTicketReady"), count = view.ticketsCount },
        WaitForRotationWheelPromotionView view => premiumWheel with { status = Texts.Get("EventNextFree"), timeLeft = view.nextRotationTimeProvider },
        WinStreakPromotionView view => winStreak with
        {
            status = view.winCountText,
            icon = view.logo,
            background = view.backgroundSprite,
            timeLeft = view.finishTimeProvider,
            count = view.remainingStreak,
        },
        VipBrawlPromotionView view => vipBrawl with { background = view.backgroundSprite, timeLeft = view.finishTimeProvider },
        UnavailableEyePromotionView or UnavailableWheelPromotionView => throw new Exception("Event promotion cant be disable or unavailable"),
        _ => throw new ArgumentOutOfRangeException(nameof(promotionView)),
    };

    private static PosterLook Offer(string icon, string titleKey, string statusKey = "PromotionOffer") => new(Palette.offer, icon, titleKey, Texts.Get(statusKey));
}
