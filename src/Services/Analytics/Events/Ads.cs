/*
 * Defines the analytics events about ads and the consent window, each built on the client's base
 * parameters. The properties only write, each to a fixed key in pairs: one left unset adds no key,
 * one set to null adds a null, and a second write replaces the first. The ad events are given
 * their time, so they can carry the moment something happened rather than the moment they were
 * built.
 */
namespace QuarnMobile.Analytics.Events.Client;

public sealed class AdShowStartedEvent(DateTime eventTime, ClientBaseParameters client) : Event("ads_show_started", eventTime, client)
{
    public string? placementId { set => pairs["placement_id"] = value; }
    /// <summary>
    /// The start, failure and finish events share this key, so the records of one show can be
    /// joined by it.
    /// </summary>
    public string? analyticsId { set => pairs["ads_id"] = value; }
}

public sealed class AdShowFailedEvent(DateTime eventTime, ClientBaseParameters client) : Event("ad_show_failed", eventTime, client)
{
    public string? placementId { set => pairs["placement_id"] = value; }
    public string? network { set => pairs["impression_ad_network"] = value; }
    public string? errorType { set => pairs["error_type"] = value; }
    public string? errorMessage { set => pairs["error_text"] = value; }
    public string? analyticsId { set => pairs["ads_id"] = value; }
}

/// <summary>
/// Goes out as ads_show_finished, so look for that name in the data, not for the class's.
/// </summary>
public sealed class AdHiddenEvent(DateTime eventTime, ClientBaseParameters client) : Event("ads_show_finished", eventTime, client)
{
    public string? placementId { set => pairs["placement_id"] = value; }
    public string? analyticsId { set => pairs["ads_id"] = value; }
    public string? resultDetails { set => pairs["result_details"] = value; }
    /// <summary>
    /// Takes total seconds: 1 minute 5 seconds is 65, not 5.
    /// </summary>
    public float durationSeconds { set => pairs["time_duration"] = value; }
    public string? network { set => pairs["impression_ad_network"] = value; }
    /// <summary>
    /// Set false explicitly, because an unset property leaves the key out.
    /// </summary>
    public bool rewardReceived { set => pairs["reward_received"] = value; }
}

public sealed class AdFailedToLoadEvent(DateTime eventTime, ClientBaseParameters client) : Event("ad_loading_failed", eventTime, client)
{
    public string? errorType { set => pairs["error_type"] = value; }
    public string? errorMessage { set => pairs["error_text"] = value; }
}

public sealed class AdRevenueReceivedEvent(DateTime eventTime, ClientBaseParameters client) : Event("ads_revenue_received", eventTime, client)
{
    public string? placementId { set => pairs["placement_id"] = value; }
    public string? network { set => pairs["impression_ad_network"] = value; }
    /// <summary>
    /// A float keeps about seven significant digits, so the double of AdRevenuePaidEvent needs a
    /// cast and loses some precision.
    /// </summary>
    public float revenue { set => pairs["impression_revenue"] = value; }
    public string? revenuePrecision { set => pairs["precision"] = value; }
}

public sealed class AdRewardTokenReceivedEvent(DateTime eventTime, ClientBaseParameters client)
    : Event("ad_reward_token_received", eventTime, client)
{
    public string? placementId { set => pairs["placement_id"] = value; }
    public string? network { set => pairs["impression_ad_network"] = value; }
    public string? rewardToken { set => pairs["token_id"] = value; }
}

/// <summary>
/// Takes no time, so Event stamps it with the current one when it is built. Success and error share
/// this one event; values that don't fit the outcome can be left unset, which keeps their keys out.
/// </summary>
public sealed class ShowCmpWindowResultEvent(ClientBaseParameters client) : Event("show_cmp_window_result_event", client)
{
    public string? guid { set => pairs["guid"] = value; }
    public bool wasForcedShown { set => pairs["was_forced_shown"] = value; }
    public bool isError { set => pairs["is_error"] = value; }
    public string? errorMessage { set => pairs["error_message"] = value; }
    public string? codeText { set => pairs["error_code_text"] = value; }
    public int cmpCode { set => pairs["error_cmp_code"] = value; }
    public string? cmpMessage { set => pairs["error_cmp_message"] = value; }
    public bool hasUserConsent { set => pairs["success_has_user_consent"] = value; }
}
