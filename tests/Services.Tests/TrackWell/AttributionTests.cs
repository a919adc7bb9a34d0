/*
 * Checks the attribution service against a fake SDK and a fake source of uninstall tokens, both
 * played by the test class itself. Open builds a service, Initialize on its controller hands the
 * callbacks to the fake SDK, and a test then answers through _callbacks or lets time pass with
 * Wait. The SDK calls that matter are written as text into _calls, so one comparison checks their
 * content and their order. A second Open within a test stands for a restart of the game.
 */
using QuarnMobile.TrackWell;
using Attribution = QuarnMobile.TrackWell.TrackWell;
using Schema = Client.Services.TrackWell.Schema;

namespace Services.Tests.TrackWell;

public sealed class AttributionTests : ServiceTest, ITrackWellSdk, IUninstallTokenProvider
{
    private readonly Config _config = new() { credentials = new() { devKey = "key", googlePlayAppId = "google", appStoreAppId = "apple" } };
    private readonly List<string> _calls = [];
    /// <summary>
    /// Filled by ITrackWellSdk.Initialize, so a test may answer through it only after the
    /// controller was initialized.
    /// </summary>
    private ITrackWellCallbacks _callbacks = null!;
    private string _deviceId = "device";
    private string? _token;

    [Theory]
    [InlineData("""{"af_status": "Organic"}""", true)]
    [InlineData("no JSON", false)]
    public void TheServiceStartsOnceAndItsAnswerOutlivesARestart(string conversionData, bool isSuccess)
    {
        // An event sent before Initialize throws.
        var first = Open();
        Assert.Throws<Exception>(() => first.controller.SendEvent(Schema.CreateFirstPurchaseEvent()));
        first.controller.Initialize("player");
        Assert.False(first.model.HasInstallReferrerRequestResult());
        _callbacks.OnConversionDataSuccess(conversionData);

        // Both services write into the same _calls, and the expected list holds the user and the
        // start once: the second Initialize must find the stored answer and not start the SDK
        // again.
        var second = Open();
        second.controller.Initialize("player");
        // The price 1.999 must arrive as 2.00, rounded to two decimals.
        second.controller.SendEvent(Schema.CreatePurchaseEvent("gems", "7", "EUR", 1.999f));

        Assert.Equal((true, isSuccess), (second.model.HasInstallReferrerRequestResult(), second.model.IsInstallReferrerRequestSuccessResult()));
        Assert.Equal(["user player", "start", "af_purchase EUR gems 2.00 1 7"], _calls);
    }

    [Fact]
    public void WithoutADeviceIdOnlyRevenueGetsThrough()
    {
        // With an empty device id the SDK is still started, but the model stays uninitialized and
        // the purchase event is dropped, while ad revenue passes.
        _deviceId = "";
        var attribution = Open();
        attribution.controller.Initialize("player");

        attribution.controller.SendEvent(Schema.CreateFirstPurchaseEvent());
        attribution.controller.LogAdRevenue("house", MediationNetworkType.AdMerra, "USD", 1, null);

        Assert.False(attribution.model.initialized);
        Assert.Equal(["user player", "start", "revenue"], _calls);
    }

    [Theory]
    [InlineData(59, true)]
    [InlineData(61, false)]
    public void ThePushTokenIsAwaitedForAMinuteAndNeverLogged(int seconds, bool isPassedOn)
    {
        // The token turns up after the given seconds and the service gets one more to notice it:
        // 59 + 1 is still within the minute, 61 is past it.
        Open().controller.Initialize("player");
        Wait(seconds);
        _token = "secret";
        Wait(1);

        Assert.Equal(isPassedOn, _calls.Contains("uninstall secret"));
        Assert.DoesNotContain(logged, line => line.Contains("secret"));
    }

    [Theory]
    [InlineData(true, "friend", "af_status invited_by")]
    [InlineData(false, "friend", "invited_by media_source")]
    [InlineData(false, "", "")]
    public void TheEmulatorMakesUpAReferrerAfterItsDelay(bool organic, string invitedBy, string keys)
    {
        _config.emulator = new() { organic = organic, invitedByPublicPlayerId = invitedBy, installReferrerDelay = TimeSpan.FromSeconds(2) };
        var attribution = Open();
        attribution.controller.Initialize("player");
        // The delay is 2 seconds, so nothing may be there after 1.5 and the referrer must be there
        // after 2.5. With neither organic nor an inviter it is empty, not null.
        Wait(1.5);
        Assert.False(attribution.model.HasInstallReferrerRequestResult());
        Wait(1);

        Assert.Equal(keys, string.Join(' ', attribution.model.GetInstallReferrer()!.Keys));
        // With the emulator set, no user, start or event may reach the SDK.
        Assert.Empty(_calls);
    }

    bool IUninstallTokenProvider.IsTokenReceived() => _token != null;

    string? IUninstallTokenProvider.GetToken() => _token;

    void ITrackWellSdk.Initialize(string devKey, string appId, ITrackWellCallbacks callbacks) => _callbacks = callbacks;

    void ITrackWellSdk.EnableTcfDataCollection() { }

    void ITrackWellSdk.SetCustomerUserId(string userId) => _calls.Add($"user {userId}");

    void ITrackWellSdk.Start() => _calls.Add("start");

    string ITrackWellSdk.GetDeviceId() => _deviceId;

    /// <summary>
    /// Joins the values in the dictionary's own order, so the expected texts depend on that order
    /// too.
    /// </summary>
    void ITrackWellSdk.SendEvent(string eventName, IReadOnlyDictionary<string, string> eventValues) => _calls.Add(string.Join(' ', [eventName, .. eventValues.Values]));

    void ITrackWellSdk.LogAdRevenue(AdRevenue adRevenue) => _calls.Add("revenue");

    void ITrackWellSdk.SetUninstallToken(string token) => _calls.Add($"uninstall {token}");

    void ITrackWellSdk.GenerateInviteLink(string templateId, IReadOnlyDictionary<string, string> parameters) => throw new NotSupportedException();

    private Attribution Open() => new(timer, processor, this, this, _config, engine.device, this);
}
