/*
 * Builds the analytics events of one start of the game, from initialization through sign-in,
 * registration or login to the players server, and sends them. The events built here take client
 * and now afresh, so they share _initializationId but each has its own time. A step's outcome
 * comes from _stepSucceedParameters or Failure, or is set in place. Block timings are read from
 * the profiler at the moment of sending, so a block has to be closed before the event that reports
 * it. Send is the common way out, except for the consent window's result, which the ads service
 * sends.
 */
using Client.Services.ClientLoadingProfiler;
using QuarnMobile.AdMerra;
using QuarnMobile.Analytics;
using QuarnMobile.Analytics.Events.Client;
using QuarnMobile.Analytics.Events.Client.Initialization;
using static Client.Services.ClientLoadingProfiler.ClientLoadingProfilerBlocks;

namespace Client.Scenarios.PlayerInitialization;

using Guid = QuarnMobile.Guid.Guid;

/// <summary>Reports the steps of one login, all under one id.</summary>
public sealed class InitializationAnalyticsSender(GlobalContext globalContext, ClientLoadingProfiler clientLoadingProfiler)
{
    /// <summary>
    /// One object shared by the succeeded events of every sender, so it must not be changed once
    /// built.
    /// </summary>
    private static readonly StepResultParameters _stepSucceedParameters = new() { succeed = true };

    /// <summary>
    /// Drawn once for each sender. Another login needs a new sender, or the steps of both would
    /// fall under one id.
    /// </summary>
    private readonly string _initializationId = Guid.Generate();

    /// <summary>
    /// Looked up again for each event instead of being kept, so a change in the context shows in
    /// the events that follow.
    /// </summary>
    private ClientBaseParameters client => globalContext.clientBaseParameters;

    /// <summary>
    /// Computed at each access, so it must be read when the event is built. The active time leaves
    /// out pauses: 50 seconds of session with 20 of them paused give 30.
    /// </summary>
    private InitializationParameters now => new()
    {
        guid = _initializationId,
        instanceActiveTimeSeconds = (float)(globalContext.platformTimer.sessionTime - globalContext.pausableTimer.sessionPauseDuration).TotalSeconds
    };

    public void SendInitializationStartedEvent()
    {
        // Takes the whole session time, pauses included: the 50 seconds that count as 30 active
        // ones are 50 here.
        var started = new InitializationStartedEvent(client, now) { timeInitPlatform = (float)globalContext.platformTimer.sessionTime.TotalSeconds };
        // Only blocks measured by now are in the results. One that is missing leaves its field at
        // the default, and one without a case below is passed over, so a new block needs a case
        // here to be reported.
        foreach (var (block, seconds) in clientLoadingProfiler.results)
        {
            switch (block)
            {
                // The labels are string constants of ClientLoadingProfilerBlocks, in reach through
                // the using static above.
                case LoadPlatformConfig: started.timeLoadPlatformConfig = seconds; break;
                case CreateNetworkSerializer: started.timeCreateNetworkSerializer = seconds; break;
                case LoadAllMenuPrefabs: started.timeLoadAllMenuPrefabs = seconds; break;
                case CreateNotificationsDriver: started.timeCreateNotificationsDriver = seconds; break;
                case InitializeFacebook: started.timeInitializeFacebook = seconds; break;
            }
        }
        Send(started);
    }

    public void SendInitializationSucceedEvent() => Send(new InitializationFinishedEvent(client, now, _stepSucceedParameters));

    /// <summary>
    /// Has no exception to describe, unlike the failures of single steps, so no error message or
    /// type is filled in.
    /// </summary>
    public void SendInitializationFailedEvent() => Send(new InitializationFinishedEvent(client, now, new() { succeed = false }));

    public void SendLastExceptionShownEvent() => Send(new LastExceptionShownEvent(client, now));

    public void SendLastExceptionHiddenEvent() => Send(new LastExceptionHiddenEvent(client, now));

    /// <summary>
    /// Sends the message of just the exception it is given; the PC check passes the inner one, not
    /// its wrapper.
    /// </summary>
    public void SendPlatformPcCheckExceptionEvent(Exception exception) => Send(new PlatformPcCheckExceptionEvent(client, now) { message = exception.Message });

    public void SendRegistrationStartedEvent(string registrationMode) => Send(new RegistrationStartedEvent(client, now) { mode = registrationMode });

    public void SendRegistrationSucceedEvent() => Send(new RegistrationFinishedEvent(client, now, _stepSucceedParameters));

    public void SendRegistrationFailedEvent(Exception exception) => Send(new RegistrationFinishedEvent(client, now, Failure(exception)));

    public void SendLoginStartedEvent() => Send(new LoginStartedEvent(client, now));

    /// <summary>
    /// May come without a LoginStartedEvent before it, because a successful registration ends with
    /// this event as well.
    /// </summary>
    public void SendLoginSucceedEvent() => Send(new LoginFinishedEvent(client, now, _stepSucceedParameters));

    public void SendLoginFailedEvent(Exception exception) => Send(new LoginFinishedEvent(client, now, Failure(exception)));

    public void SendEulaMenuShownEvent() => Send(new EulaMenuShownEvent(client, now));

    public void SendEulaMenuHiddenEvent() => Send(new EulaMenuHiddenEvent(client, now));

    public void SendEulaPlayButtonClickedEvent(bool eulaIsOn) => Send(new EulaPlayButtonClickedEvent(client, now) { eulaIsOn = eulaIsOn });

    public void SendEulaSignInButtonClickedEvent(bool eulaIsOn) => Send(new EulaSignInButtonClickedEvent(client, now) { eulaIsOn = eulaIsOn });

    public void SendSignInMenuClosedManuallyEvent() => Send(new SignInMenuClosedManuallyEvent(client, now));

    public void SendFacebookSignInStartedEvent() => Send(new FacebookSignInStartedEvent(client, now));

    public void SendFacebookSignInSucceedEvent() => Send(new FacebookSignInFinishedEvent(client, now, _stepSucceedParameters));

    public void SendFacebookSignInFailedEvent(Exception exception) => Send(new FacebookSignInFinishedEvent(client, now, Failure(exception)));

    public void SendSignInWithAppleStartedEvent() => Send(new SignInWithAppleStartedEvent(client, now));

    /// <summary>
    /// This event is built without StepResultParameters, so the outcome is set on the event itself.
    /// </summary>
    public void SendSignInWithAppleSucceedEvent() => Send(new SignInWithAppleFinishedEvent(client, now) { succeed = true });

    public void SendSignInWithAppleFailedEvent(bool cancelled, string? errorMessage)
    {
        var finished = new SignInWithAppleFinishedEvent(client, now) { succeed = false, cancelled = cancelled };
        // A cancelled sign-in passes null, and the field is then left alone, not assigned.
        if (errorMessage != null)
            finished.errorMessage = errorMessage;
        Send(finished);
    }

    public void SendAdMerraInitializationStartedEvent() => Send(new AdMerraInitializationStartedEvent(client, now));

    /// <summary>
    /// Takes the ids of blocks, not times, and looks the seconds up itself. A block that was never
    /// measured, such as the consent window when it wasn't needed, gives the default value and
    /// doesn't throw.
    /// </summary>
    public void SendAdMerraInitializationFinishedEvent(string timeInitializeAdMerraBlockId, string timeShowCmpWindowBlockId) =>
        Send(new AdMerraInitializationFinishedEvent(client, now)
        {
            timeInitializeAdMerra = clientLoadingProfiler.results.GetValueOrDefault(timeInitializeAdMerraBlockId),
            timeShowGdprWindow = clientLoadingProfiler.results.GetValueOrDefault(timeShowCmpWindowBlockId)
        });

    /// <summary>
    /// The ads service's own controller sends this one, so the id is passed along by hand to keep
    /// the result with the other steps of this login.
    /// </summary>
    public void SendAdMerraShowCmpWindowResult(ConsentFlow.IController.IShowCmpResult showCmpForExistingUserResult) =>
        globalContext.adMerraService.cmpAnalyticsController.SendShowCmpWindowResult(_initializationId, showCmpForExistingUserResult, client, wasForcedShown: true);

    public void SendConnectToPlayersStartedEvent() => Send(new ConnectToPlayersStartedEvent(client, now));

    public void SendConnectToPlayersSucceedEvent(string? ip) => Send(new ConnectToPlayersFinishedEvent(client, now, _stepSucceedParameters) { ip = ip });

    public void SendConnectToPlayersFailedEvent(Exception exception, string? ip) =>
        Send(new ConnectToPlayersFinishedEvent(client, now, Failure(exception)) { ip = ip });

    /// <summary>
    /// Describes the outermost exception only: its message, and its type's name without the
    /// namespace. A TimeoutException with the message "late" gives errorType "TimeoutException" and
    /// errorMessage "late"; inner exceptions are left out.
    /// </summary>
    private static StepResultParameters Failure(Exception exception) =>
        new() { succeed = false, errorMessage = exception.Message, errorType = exception.GetType().Name };

    private void Send(IEvent @event) => globalContext.analyticsSender.SendEvent(@event);
}
