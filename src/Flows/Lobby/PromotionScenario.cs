/*
 * Turns a banner's promotion into the coroutine that opens what it advertises. Process only picks
 * a scenario by the promotion's runtime type and builds it for the shared lobby context; the
 * caller has to run the enumerator that comes back.
 */
using System.Collections;
using Client.Promotions;
using Client.Ui.Views.Promotions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios;

/// <summary>Runs what a banner advertises.</summary>
public sealed class PromotionScenario(LobbyMainFlowScenariosContext lobby)
{
    /// <summary>What purchases that began at a banner tell the analytics.</summary>
    public const string Source = "lobby_promotion";

    public LobbyMainFlowScenariosContext lobby { get; } = lobby;

    /// <summary>
    /// This is no iterator, so the switch runs at the call: null or a type without an arm throws at
    /// once, not at the first step of the coroutine.
    /// </summary>
    public IEnumerator Process(IPromotion<BasePromotionView> promotion, IStashMenuPoxy mainMenuStash) => promotion switch
    {
        // one line a kind of banner
        OfferPromotion banner => Offers.Offer.Get(lobby, banner.offerKey).ShowProcess(Source),
        Promotions.FirstIapGift.Promotion => new FirstIapGift.FirstIapGiftScenario(lobby).Process(needBackButton: false),
        Promotions.SoftCurrencyAd.Promotion => new Shop.ShopScenario(lobby).OpenSoftCurrencySectionProcess(),
        Promotions.SpinWheel.Promotion => new SpinWheel.SpinWheelScenario(lobby).Process(),
        Promotions.BullsEye.Promotion => new BullsEye.SessionScenario(lobby).Process(mainMenuStash),
        Promotions.WinStreak.Promotion => new WinStreak.WinStreakScenario(lobby).Process(),
        Promotions.VipBrawl.Promotion => new VipBrawl.GeneralScenario(lobby, Source).Process(),
        _ => throw new ArgumentOutOfRangeException(nameof(promotion), promotion, null),
    };
}
