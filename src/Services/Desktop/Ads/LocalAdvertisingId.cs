/*
 * Answers the game's questions about ad tracking from storage. RequestTrackingAuthorization shows
 * the sheet and stores the yes or no, from which GetTrackingAuthorizationStatus derives the
 * status; no stored answer means not determined. The advertising id is made when first asked for
 * and then stays the same.
 */
using QuarnMobile.AdsTracking;
using QuarnMobile.Storage;

namespace Desktop;

/// <summary>Only asked while the game plays a phone: a random id that stays in the data folder.</summary>
internal sealed class LocalAdvertisingId(Sheets sheets, Storage storage) : IAdvertisingIdService
{
    private static readonly Value<bool?> _isAuthorized = new("trackingAuthorized");
    private static readonly Value<string?> _id = new("advertisingId");

    private TrackingSheet? _sheet;

    public AuthorizationStatus GetTrackingAuthorizationStatus() => storage.Read(_isAuthorized, null) switch
    {
        null => AuthorizationStatus.NotDetermined,
        true => AuthorizationStatus.Authorized,
        false => AuthorizationStatus.Denied,
    };

    public void RequestTrackingAuthorization(Action onAnswered)
    {
        if (_sheet == null)
        {
            _sheet = sheets.Show<TrackingSheet>();
            // Storing comes first and the caller's handler is added behind it, so onAnswered
            // already finds the new status.
            _sheet.onAnswered = answer => storage.Write(_isAuthorized, answer);
        }
        _sheet.onAnswered += _ => onAnswered();
    }

    /// <summary>
    /// Only a stored no counts as a limit; an open question doesn't.
    /// </summary>
    public bool IsLimitAdTrackingEnabled() => GetTrackingAuthorizationStatus() == AuthorizationStatus.Denied;

    public string GetAdvertisingId()
    {
        // When nothing is stored, the new id is assigned within the call to Write, so the stored
        // and the returned id are the same.
        if (storage.Read(_id, null) is not { } id)
            storage.Write(_id, id = Guid.NewGuid().ToString());
        return id;
    }
}
