/*
 * Logs in the device's account, or registers a new one, and turns the outcome into a SuccessResult
 * or an ErrorResult. Process rereads the stored account and goes to LogIn or Register; Register
 * falls back to LogIn if an account has turned up by the time the mode is chosen. Both paths end
 * in Succeed or Fail, and Fail makes results only of network, version and protocol failures.
 * Tracking is started before ads, and the two run ahead of a login's request but after a
 * registration's.
 */
using System.Collections;
using Client.Scenarios.PlayerInitialization.Internal.Authorization.Registration;
using Client.Scenarios.PlayerInitialization.Internal.Authorization.Registration.Modes;
using Client.Servers.PlayerAuthorization;
using Client.Services.ClientLoadingProfiler;
using Common.DataTypes;
using Common.PlayerAuthorization;
using Common.Scenarios.Result;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Exceptions;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Transport;

namespace Client.Scenarios.PlayerInitialization.Internal.Authorization;

/// <summary>Gets a ticket for the players server from one authorization server: for the device's account, or for a new one.</summary>
/// <param name="clientLoadingProfiler">None on a second attempt, since a block is measured once.</param>
public sealed class AuthorizationScenario(LoginContext context, PlayerAuthorization playerAuthorization, ClientLoadingProfiler? clientLoadingProfiler)
{
    private readonly GlobalContext _globalContext = context.globalContext;

    /// <summary>
    /// Has no members, so the outcome is read by matching on SuccessResult or ErrorResult.
    /// </summary>
    public interface IResult;

    /// <param name="registrationMode">What the player has chosen already.</param>
    public IEnumerator Process(ScenarioResult<IResult> result, IMode? registrationMode)
    {
        // a second window may have changed to another account while this one showed why the last session ended
        _globalContext.localAccountController.Refresh();
        // The refresh and this choice are made at the call, while the chosen coroutine does
        // nothing until it is run.
        return _globalContext.localAccountModel.isRegistered ? LogIn(result) : Register(result, registrationMode);
    }

    private IEnumerator LogIn(ScenarioResult<IResult> result)
    {
        // Both steps may open a window. They come before the started event, so the time a player
        // spends there doesn't fall between a login's start and its end.
        yield return new InitializeAttScenario(context).Process();
        yield return InitializeAdMerra();
        context.Log("Starting player login...");
        context.analytics.SendLoginStartedEvent();
        var login = playerAuthorization.Login();
        yield return login.WaitFinishedProcess();
        if (login.exception is { } exception)
        {
            // Sent before Fail, which may throw, so an unexpected exception is reported too.
            context.analytics.SendLoginFailedEvent(exception);
            Fail(result, exception, null);
        }
        else
        {
            Succeed(result, login.result);
        }
    }

    private IEnumerator Register(ScenarioResult<IResult> result, IMode? mode)
    {
        // A mode given by the caller skips the question. ErrorResult hands the mode back, so a new
        // attempt can pass it in again.
        if (mode == null)
        {
            var selection = new ScenarioResult<IMode>();
            yield return new ModeSelectionScenario(context).Process(selection);
            mode = selection.GetValue();
        }
        // a second window may have registered, or drawn another id, while this one asked
        _globalContext.localAccountController.Refresh();
        // An account found here wins over the chosen mode, which is dropped. If that login fails,
        // its ErrorResult carries no mode.
        if (_globalContext.localAccountModel.isRegistered)
        {
            yield return LogIn(result);
            yield break;
        }
        context.Log($"Starting player registration {mode.GetType().Name}...");
        context.analytics.SendRegistrationStartedEvent(mode.analyticsName);
        var registration = mode.Register(playerAuthorization);
        yield return registration.WaitFinishedProcess();
        if (registration.exception is { } exception)
        {
            context.analytics.SendRegistrationFailedEvent(exception);
            Fail(result, exception, mode);
            yield break;
        }
        context.Log("Player registered!");
        context.analytics.SendRegistrationSucceedEvent();
        // The result waits for tracking and ads, so the caller can't go on to the players server
        // before they are done.
        yield return new InitializeAttScenario(context).Process();
        yield return InitializeAdMerra();
        Succeed(result, registration.result);
    }

    /// <summary>
    /// The authorization server goes into the result beside the ticket, so the caller knows which
    /// one the account was accepted by.
    /// </summary>
    private void Succeed(ScenarioResult<IResult> result, PlayerServerClientInfo playerServerClientInfo)
    {
        result.SetResult(new SuccessResult(playerServerClientInfo, playerAuthorization));
        context.analytics.SendLoginSucceedEvent();
        context.Log("Player logged in!");
    }

    private void Fail(ScenarioResult<IResult> result, Exception exception, IMode? registrationMode)
    {
        // These four types are outcomes the caller can handle. For another type the exception is
        // thrown on, and neither the log entry nor the result below is reached.
        if (exception is not (ServerUnreachableException or ClientIsOlderException or ClientIsNewerException or BaseProtocolException))
            exception.Rethrow();
        _globalContext.logger.Log(Severity.Error, new LogData(exception));
        result.SetResult(new ErrorResult(exception, registrationMode));
    }

    private IEnumerator InitializeAdMerra()
    {
        var (ads, account) = (_globalContext.adMerraService, _globalContext.localAccountModel);
        context.analytics.SendAdMerraInitializationStartedEvent();
        clientLoadingProfiler?.SetBlock(ClientLoadingProfilerBlocks.InitializeAdMerra);
        // Only a known adult is unrestricted; an age that isn't set counts as restricted, as a
        // child's does.
        yield return ads.initializer.Initialize(account.publicPlayerId!, userIsAgeRestricted: account.age != Age.Adult).WaitFinishedProcess();
        clientLoadingProfiler?.SetUntrackedBlock();
        if (NeedShowAdMerraCmp())
        {
            clientLoadingProfiler?.SetBlock(ClientLoadingProfilerBlocks.ShowCmpWindow);
            var consent = ads.consentFlowController.ShowCmpForExistingUser();
            yield return consent.WaitFinishedProcess();
            clientLoadingProfiler?.SetUntrackedBlock();
            context.analytics.SendAdMerraShowCmpWindowResult(consent.result);
            // Stored once the window has finished, whatever its result was.
            _globalContext.localAccountController.SetFirstShowGdprCmpCompleted();
        }
        context.analytics.SendAdMerraInitializationFinishedEvent(ClientLoadingProfilerBlocks.InitializeAdMerra, ClientLoadingProfilerBlocks.ShowCmpWindow);
    }

    /// <summary>
    /// The window is needed where ads are allowed and the GDPR applies, unless the stored flag and
    /// the consent are both there. With the flag stored but no consent set, the player is asked
    /// again; with consent set but no flag, too.
    /// </summary>
    private bool NeedShowAdMerraCmp()
    {
        var ads = _globalContext.adMerraService;
        return ads.adsShowLimiter.showAllowed
            && !(_globalContext.localAccountModel.firstShowGdprCmpCompleted && ads.consentFlowModel.IsUserConsentSet())
            && ads.consentFlowModel.IsGdprCurrentConsentFlowUserGeography();
    }

    public sealed record SuccessResult(PlayerServerClientInfo playerServerClientInfo, PlayerAuthorization currentPlayerAuthorization) : IResult;

    /// <param name="registrationMode">None when it was a login that failed.</param>
    public sealed record ErrorResult(Exception exception, IMode? registrationMode) : IResult;
}
