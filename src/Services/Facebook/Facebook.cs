/*
 * Puts a small state machine in front of a Facebook SDK. Initialize has to succeed first; after
 * that SetConsentOptions, Login, Logout and Forget each take _state from Idling to
 * RequestInProgress and back, so that no two overlap. Initialize and Login run as processes that
 * wait for the SDK's callback, while the others finish within the call. SetState throws
 * InvalidTransitionException for any other order.
 */
using System.Collections;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Platform.Client;
using QuarnMobile.Processes;

namespace QuarnMobile.Facebook;

public enum State { NotAvailable = 0, NotInitialized = 1, Initializing = 2, Initialized = 3 }

/// <summary>
/// The first three values must equal those of State, because the state property casts them. The
/// last two both show as Initialized there.
/// </summary>
internal enum InternalState { NotAvailable = 0, NotInitialized = 1, Initializing = 2, Idling = 3, RequestInProgress = 4 }

public enum Gdpr { FreeRegion = 0, OptedIn = 1, OptedOut = 2 }

public sealed record ConsentOptions(Gdpr gdpr, bool adTrackingLimitRequested);

public interface IModel
{
    State state { get; }
}

/// <summary>One request at a time, and only after the initialization; any other fails with <see cref="InvalidTransitionException"/>.</summary>
public interface IController
{
    IAsyncOperation Initialize();
    void SetConsentOptions(ConsentOptions consentOptions);
    IAsyncOperation<BaseLoginResult> Login(bool requestedLimitedTracking);
    void Logout();
    void Forget(string userId);
}

public sealed class Facebook(IPausableTimer pausableTimer, IProcessor parallelProcessor, Device device, IFacebookSdk? sdk) : IModel, IController
{
    private static readonly string[] _lduOptions = ["LDU"];
    private static readonly string[] _permissions = ["public_profile"];
    private static readonly TimeSpan _initializationTimeout = TimeSpan.FromSeconds(1);
    private static readonly TimeSpan _androidLoginTimeout = TimeSpan.FromSeconds(3);

    // without one no transition is allowed, so nothing reaches it
    private readonly IFacebookSdk _sdk = sdk!;
    private InternalState _state = sdk != null ? InternalState.NotInitialized : InternalState.NotAvailable;

    public IModel model => this;
    public IController controller => this;
    public State state => _state is InternalState.Idling or InternalState.RequestInProgress ? State.Initialized : (State)_state;

    private bool isLimitedLoginAvailable => device.isIos;

    public IAsyncOperation Initialize() => parallelProcessor.StartAsyncOperation(InitializationProcess);

    /// <summary>
    /// Opting out forbids logging and tracking; a request to limit tracking forbids tracking alone,
    /// so FreeRegion with that request still logs.
    /// </summary>
    public void SetConsentOptions(ConsentOptions consentOptions) => Request(() =>
    {
        var mayLog = consentOptions.gdpr != Gdpr.OptedOut;
        var mayTrack = mayLog && !consentOptions.adTrackingLimitRequested;
        _sdk.SetDataCollection(new InterpretedConsentOptions(mayLog, mayTrack, mayTrack));
        // A session must fit the new consent: limited, with no access token, when tracking is
        // forbidden on iOS, and classic otherwise. An iOS player with an access token who opts out
        // is logged out. With nobody logged in, EndSession does nothing.
        var isLimitedSessionExpected = !mayTrack && isLimitedLoginAvailable;
        if (isLimitedSessionExpected != (_sdk.currentAccessToken == null))
            EndSession();
    });

    public IAsyncOperation<BaseLoginResult> Login(bool requestedLimitedTracking) =>
        parallelProcessor.StartAsyncOperation<BaseLoginResult>(result => LoginProcess(result, requestedLimitedTracking));

    public void Logout() => Request(EndSession);

    public void Forget(string userId) => Request(() => _sdk.Forget(userId));

    private IEnumerator InitializationProcess()
    {
        // Stands before the try, so that a refused second call does not reach the finally and
        // overwrite the state of the first.
        SetState(InternalState.NotInitialized, InternalState.Initializing);
        // Holds unless the last step of the try is reached. After a timeout or an error the state
        // is NotAvailable, which no transition leaves, so Initialize cannot be tried again on this
        // object.
        var outcome = InternalState.NotAvailable;
        try
        {
            if (!_sdk.isInitialized)
            {
                var isFinished = false;
                _sdk.Initialize(() => isFinished = true);
                yield return WaitFor(() => isFinished, _initializationTimeout);
            }
            // The callback only says that the SDK is done, so whether it succeeded is asked here.
            if (!_sdk.isInitialized)
                throw new RequestErrorException("Is not initialized");
            _sdk.ActivateApp();
            _sdk.SetDataProcessingOptions(_lduOptions, country: 0, state: 0);
            // All collection stays off until SetConsentOptions is called.
            _sdk.SetDataCollection(new InterpretedConsentOptions(false, false, false));
            outcome = InternalState.Idling;
        }
        finally
        {
            _state = outcome;
        }
    }

    private IEnumerator LoginProcess(AsyncResult<BaseLoginResult> result, bool requestedLimitedTracking)
    {
        SetState(InternalState.Idling, InternalState.RequestInProgress);
        try
        {
            // The old session ends before the new login is asked for, so a cancelled or failed
            // login leaves the player logged out.
            EndSession();
            SdkLoginResult? answer = null;
            if (requestedLimitedTracking && isLimitedLoginAvailable)
                _sdk.LogInWithLimitedTracking(_permissions, given => answer = given);
            else
                _sdk.LogInWithReadPermissions(_permissions, given => answer = given);
            // Only Android gets a time limit; elsewhere the loop below waits as long as the answer
            // takes. An answer after the timeout is not read by anyone.
            if (device.isAndroid)
                yield return WaitFor(() => answer != null, _androidLoginTimeout);
            while (answer == null)
                yield return null;
            result.Set(Convert(answer));
        }
        finally
        {
            _state = InternalState.Idling;
        }
    }

    /// <summary>
    /// The order counts: a cancelled answer is a cancellation even if it carries an error, and an
    /// empty error is none. What has no access token is taken for a limited login, whose user id
    /// comes from the current profile.
    /// </summary>
    private BaseLoginResult Convert(SdkLoginResult answer) => answer switch
    {
        { cancelled: true } => throw new RequestCancelledException(),
        { error.Length: > 0 } => throw new RequestErrorException(answer.error),
        { accessToken: { } token } => new OAuthLoginResult(token.userId, token.tokenString),
        _ => new OpenIdLoginResult(_sdk.currentProfileUserId ?? throw new Exception("failed to get current profile"), answer.authenticationToken!),
    };

    private IEnumerator WaitFor(Func<bool> isAnswered, TimeSpan timeout)
    {
        yield return pausableTimer.CreateWaitWhileWithNonPausedTimeout(() => !isAnswered(), timeout);
        if (!isAnswered())
            throw new RequestTimeoutException();
    }

    /// <summary>
    /// For work that ends within the call. The state goes back to Idling even when the request
    /// throws, so the next one is allowed.
    /// </summary>
    private void Request(Action request)
    {
        SetState(InternalState.Idling, InternalState.RequestInProgress);
        try
        {
            request();
        }
        finally
        {
            _state = InternalState.Idling;
        }
    }

    private void EndSession()
    {
        if (_sdk.isLoggedIn)
            _sdk.LogOut();
    }

    private void SetState(InternalState required, InternalState target) =>
        _state = _state == required ? target : throw new InvalidTransitionException(_state, target);
}
