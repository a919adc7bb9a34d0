using Quarn;
using QuarnMobile.AdMerra;
using QuarnMobile.AdsTracking;
using QuarnMobile.Facebook;
using QuarnMobile.Http.Client.OrvexWebRequestHttpClientDriver;
using QuarnMobile.Notifications.Drivers;
using QuarnMobile.Platform.Client;
using QuarnMobile.Pushmetry;
using QuarnMobile.SignInWithApple.Login;
using QuarnMobile.StoreReview.Drivers;
using QuarnMobile.TrackWell;

namespace Client;

/// <summary>
/// What the platform offers below the game's services, for as long as the engine runs. A layer always calls back, and on the
/// main thread. Where one that may be missing is, the service does without.
/// </summary>
public sealed record PlatformLayers
{
    public required IWeb web { get; init; }
    public required IPushmetrySdk push { get; init; }
    public required IAdsSdk ads { get; init; }
    public required IPurchasing store { get; init; }
    public required IAdvertisingIdService advertisingId { get; init; }
    public ITrackWellSdk? attribution { get; init; }
    public ISupporticoBridge? support { get; init; }
    public IFacebookSdk? facebook { get; init; }
    public IAppleSignIn? apple { get; init; }
    public INotificationCenter? notifications { get; init; }
    public IReviewManager? review { get; init; }
    public ICover? cover { get; init; }
}
