/*
 * Reports an application start without the client's base parameters, so its pairs are just the id,
 * the time and what is set here.
 */
namespace QuarnMobile.Analytics.Events.Client.PlayerEvents.PlayerInitialization;

public sealed class ApplicationStartEvent() : Event("application_start_event")
{
    public string? initializationId { set => pairs["initialization_id"] = value; }
    public string? eulaABTestGroup { set => pairs["eula_ab_test_group"] = value; }
    public string? deviceGuid { set => pairs["device_guid"] = value; }
    public string? platform { set => pairs["platform"] = value; }
}
