/*
 * Defines events from outside the match, such as notifications, purchases, ratings and filtered
 * exceptions. Each copies the client's base parameters and is stamped with the current time when
 * built, so create it when the thing happens. The set-only properties then write their values into
 * pairs.
 */
namespace QuarnMobile.Analytics.Events.Client;

public sealed class AskForNotificationsPermissionFailedEvent(ClientBaseParameters client)
    : Event("ask_for_notifications_permission_failed", client)
{
    public string? message { set => pairs["message"] = value; }
}

public sealed class NotificationDeliveredEvent(ClientBaseParameters client) : Event("notification_delivered", client)
{
    public string? id { set => pairs["notification_name"] = value; }
    /// <summary>
    /// Kept apart from event_time, which is when this event was built and may be later than the
    /// delivery.
    /// </summary>
    public DateTime deliveryUtc { set => pairs["notification_receiving_time"] = value; }
    public bool isClicked { set => pairs["notification_is_clicked"] = value; }
}

public sealed class PurchaseClickEvent(ClientBaseParameters client) : Event("purchase_click", client)
{
    public string? clientActionId { set => pairs["client_action_id"] = value; }
    public string? purchaseKey { set => pairs["purchase_name"] = value; }
    /// <summary>
    /// Any string is accepted; PurchaseSources holds constants for it.
    /// </summary>
    public string? source { set => pairs["source"] = value; }
}

public sealed class RateUsEvent(ClientBaseParameters client) : Event("player_rate_us", client)
{
    public int rate { set => pairs["rate"] = value; }
    public string? comment { set => pairs["comment"] = value; }
}

public sealed class ReconnectingMenuEvent(ClientBaseParameters client) : Event("reconnecting_menu", client)
{
    public string? scenariosStack { set => pairs["scenarios_stack"] = value; }
    public string? matchId { set => pairs["match_id"] = value; }
    /// <summary>
    /// Any string is accepted; ReconnectingMenuState holds the constants show and hide.
    /// </summary>
    public string? menuState { set => pairs["menu_state"] = value; }
    public string? actionId { set => pairs["action_id"] = value; }
}

public sealed class StoreReviewEvent(ClientBaseParameters client) : Event("player_store_review", client)
{
    /// <summary>
    /// A failure must be set as false, since leaving it unset drops the key.
    /// </summary>
    public bool success { set => pairs["success"] = value; }
    public string? storeErrorCode { set => pairs["store_error_code"] = value; }
    public string? errorMessage { set => pairs["error_message"] = value; }
    public bool redirectToStoreUrl { set => pairs["redirect_to_store_url"] = value; }
}

public sealed class ExceptionFilteredEvent(ClientBaseParameters client) : Event("exception_filtered_event", client)
{
    public string? message { set => pairs["message"] = value; }
    public string? stackTrace { set => pairs["stack_trace"] = value; }
}
