/*
 * Defines the TrackWell events, each a class that gives its fixed name to BaseEvent. Those with
 * data have properties that can only be set and that write text into pairs under the key the
 * service gets. Numbers are written in the invariant culture, so the device's language can't
 * change them. A property that isn't set adds no pair, so whoever creates an event must set them
 * all, as the methods of Schema do.
 */
using QuarnMobile.TrackWell.Events;
using static System.Globalization.CultureInfo;

namespace Client.Services.TrackWell;

public sealed class FirstPurchaseEvent() : BaseEvent("af_first_purchase");
/// <summary>
/// The threshold is part of the name and no count goes with it, so the caller must create this at
/// the right purchase.
/// </summary>
public sealed class IapPurchases3Event() : BaseEvent("af_payer_3");
public sealed class IapPurchasesTotalAmount5Event() : BaseEvent("af_spend_5_usd");
public sealed class IntroTutorialBeginEvent() : BaseEvent("af_tutorial_start");
public sealed class IntroTutorialCompleteEvent() : BaseEvent("af_tutorial_end");
public sealed class FirstMatchTutorialBeginEvent() : BaseEvent("af_tutorial_match_start");
public sealed class FirstMatchTutorialCompleteEvent() : BaseEvent("af_tutorial_match_end");
/// <summary>
/// This name and the next have no "af_" in front, and are the same as those in the Pushmetry
/// schema.
/// </summary>
public sealed class SecondClubMatchFinishedEvent() : BaseEvent("second_match_finished");
public sealed class FourthClubMatchFinishedEvent() : BaseEvent("fourth_match_finished");
public sealed class AdRewardedEvent() : BaseEvent("af_ad_reward");
/// <summary>
/// Each count has its own class, because the number is in the name and not in a pair.
/// </summary>
public sealed class AdViewed1Event() : BaseEvent("ad_viewed_1");
public sealed class AdViewed3Event() : BaseEvent("ad_viewed_3");
public sealed class AdViewed5Event() : BaseEvent("ad_viewed_5");
public sealed class Club3UnlockEvent() : BaseEvent("af_club_3_open");

/// <summary>
/// Takes texts throughout, the revenue and quantity too, so the caller must format the numbers
/// before setting them.
/// </summary>
public sealed class PurchaseEvent() : BaseEvent("af_purchase")
{
    public string currency { set => pairs["af_currency"] = value; }
    public string contentId { set => pairs["af_content_id"] = value; }
    public string revenue { set => pairs["af_revenue"] = value; }
    public string quantity { set => pairs["af_quantity"] = value; }
    public string receiptId { set => pairs["af_receipt_id"] = value; }
}

public sealed class AdRewardedAndIapEvent() : BaseEvent("af_ad_reward_inapp_purchase")
{
    public int count { set => pairs["count"] = value.ToString(InvariantCulture); }
}

public sealed class ClubUnlockEvent() : BaseEvent("af_club_unlock")
{
    public int clubNumber { set => pairs["club_number"] = value.ToString(InvariantCulture); }
}

public sealed class ClubMaxRatingReachedEvent() : BaseEvent("af_club_max_rating_reached")
{
    public int clubNumber { set => pairs["club_number"] = value.ToString(InvariantCulture); }
}

public sealed class EarnVirtualCurrencyEvent() : BaseEvent("af_earn_virtual_currency")
{
    public string currencyName { set => pairs["currency_name"] = value; }
    /// <summary>
    /// A long, because amounts of virtual currency may outgrow an int; 1500 is written as "1500",
    /// without group separators.
    /// </summary>
    public long value { set => pairs["value"] = value.ToString(InvariantCulture); }
}

public sealed class SpendVirtualCurrencyEvent() : BaseEvent("af_spend_virtual_currency")
{
    public string currencyName { set => pairs["currency_name"] = value; }
    public long value { set => pairs["value"] = value.ToString(InvariantCulture); }
}

/// <summary>
/// Goes out as a season start, though the class speaks of a reward: the service sees just the name
/// given here.
/// </summary>
public sealed class SeasonFirstBasicRewardCollectedEvent() : BaseEvent("af_season_start")
{
    public int seasonNumber { set => pairs["season_number"] = value.ToString(InvariantCulture); }
}

/// <summary>
/// Has the same "season_number" key as the basic reward's event, so the name alone tells the two
/// apart.
/// </summary>
public sealed class SeasonFirstPassRewardCollectedEvent() : BaseEvent("af_season_pass_start")
{
    public int seasonNumber { set => pairs["season_number"] = value.ToString(InvariantCulture); }
}
