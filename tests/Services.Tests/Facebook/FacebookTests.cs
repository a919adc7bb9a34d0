using Orvex;
using QuarnMobile.Facebook;
using QuarnMobile.PlatformOrvex.Client;
using Wrapper = QuarnMobile.Facebook.Facebook;

namespace Services.Tests.Facebook;

public sealed class FacebookTests : ServiceTest, IFacebookSdk
{
    private readonly Wrapper _facebook;
    private bool _isSilent;
    private bool _isLimitedLogin;
    private InterpretedConsentOptions _switches;
    private Action<SdkLoginResult> _answer = null!;

    public FacebookTests() => _facebook = new Wrapper(PausablesFactory.Create(timer, new SceneObject("Root")).timer, processor, engine.device, this);

    public bool isInitialized { get; private set; }
    public bool isLoggedIn => currentProfileUserId != null;
    public AccessToken? currentAccessToken => null;
    public string? currentProfileUserId { get; private set; }

    [Fact]
    public void AServiceThatDoesNotStartIsNotOffered()
    {
        _isSilent = true;
        var start = _facebook.Initialize();
        Wait(1.1);

        Assert.IsType<RequestTimeoutException>(start.exception);
        Assert.Equal(State.NotAvailable, _facebook.state);
        Assert.IsType<InvalidTransitionException>(_facebook.Login(false).exception);
    }

    [Theory]
    [InlineData(Gdpr.OptedIn, false, true, true)]
    [InlineData(Gdpr.FreeRegion, true, true, false)]
    [InlineData(Gdpr.OptedOut, false, false, false)]
    public void TrackingNeedsConsentAndNoLimit(Gdpr gdpr, bool isLimitRequested, bool logs, bool tracks)
    {
        _facebook.Initialize();

        _facebook.SetConsentOptions(new(gdpr, isLimitRequested));

        Assert.Equal(new(logs, tracks, tracks), _switches);
    }

    [Theory]
    [InlineData(Device.Ios, true)]
    [InlineData(Device.Android, false)]
    public void OneLoginRunsAtATimeAndOnlyIosCanLimitIt(string platform, bool isLimited)
    {
        engine.device.platform = platform;
        _facebook.Initialize();
        var login = _facebook.Login(requestedLimitedTracking: true);
        Assert.Throws<InvalidTransitionException>(_facebook.Logout);

        _answer(new() { error = "No line" });
        Wait(.1);

        Assert.Equal((isLimited, "Facebook: No line"), (_isLimitedLogin, login.exception?.Message));
        _facebook.Logout();
    }

    [Fact]
    public void AndroidWaitsThreeSecondsOutsideOfPauses()
    {
        engine.device.platform = Device.Android;
        _facebook.Initialize();
        var login = _facebook.Login(false);

        engine.SetPaused(true);
        Wait(60);
        engine.SetPaused(false);
        Wait(2.5);
        Assert.False(login.isFinished);
        Wait(1);

        Assert.IsType<RequestTimeoutException>(login.exception);
    }

    void IFacebookSdk.Initialize(Action onCompleted)
    {
        isInitialized = !_isSilent;
        if (isInitialized)
            onCompleted();
    }

    void IFacebookSdk.ActivateApp() { }

    void IFacebookSdk.SetDataProcessingOptions(string[] options, int country, int state) { }

    void IFacebookSdk.SetDataCollection(InterpretedConsentOptions switches) => _switches = switches;

    void IFacebookSdk.LogInWithReadPermissions(string[] permissions, Action<SdkLoginResult> onCompleted) => _answer = onCompleted;

    void IFacebookSdk.LogInWithLimitedTracking(string[] permissions, Action<SdkLoginResult> onCompleted) => (_answer, _isLimitedLogin) = (onCompleted, true);

    void IFacebookSdk.LogOut() => currentProfileUserId = null;

    void IFacebookSdk.Forget(string userId) { }
}
