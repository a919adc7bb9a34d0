/*
 * Marks the border to the TrackWell service: requests go out through ITrackWellSdk, and conversion
 * data and invite links come back through the ITrackWellCallbacks given to Initialize.
 * TrackWellWrapper implements the callbacks and sets the customer user id before it calls Start.
 */
namespace QuarnMobile.TrackWell;

public interface ITrackWellSdk
{
    void Initialize(string devKey, string appId, ITrackWellCallbacks callbacks);
    void EnableTcfDataCollection();
    void SetCustomerUserId(string userId);
    void Start();

    /// <summary>Empty when the service has none for this install.</summary>
    string GetDeviceId();

    void SendEvent(string eventName, IReadOnlyDictionary<string, string> eventValues);
    void LogAdRevenue(AdRevenue adRevenue);
    void SetUninstallToken(string token);
    /// <summary>
    /// Returns nothing; the outcome arrives as OnInviteLinkGenerated or
    /// OnInviteLinkGeneratedFailure.
    /// </summary>
    void GenerateInviteLink(string templateId, IReadOnlyDictionary<string, string> parameters);
}

public interface ITrackWellCallbacks
{
    /// <param name="conversionData">A JSON object.</param>
    void OnConversionDataSuccess(string conversionData);

    void OnConversionDataFail(string errorDescription);
    void OnInviteLinkGenerated(string link);
    void OnInviteLinkGeneratedFailure(string error);
}

public sealed record AdRevenue(
    string? monetizationNetworkName, MediationNetworkType mediationNetworkType, string currency, double revenue,
    IReadOnlyDictionary<string, string>? additionalParams);
