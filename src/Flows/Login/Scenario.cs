/*
 * Takes the player from the loading screen through authorization to a connection with the players
 * server. Process wraps ProcessInternal in analytics events; ProcessInternal shows an unwatched
 * last failure, initializes Facebook, waits for the internet check, authorizes, and passes the
 * outcome to one of two handlers. These report through the same ScenarioResult: success carries
 * the player, and a refused authorization asks for a restart. A failed internet check or a failed
 * connection to the players server is thrown instead of being stored as a result.
 */
using System.Collections;
using Client.PlatformOrvex;
using Client.Scenarios.PlayerInitialization.Internal;
using Client.Scenarios.PlayerInitialization.Internal.Authorization;
using Client.Scenarios.PlayerInitialization.Internal.Authorization.Errors;
using Client.Servers.PlayerAuthorization;
using Client.Services.ClientLoadingProfiler;
using Client.Ui.LoadingMenu;
using Common.PlayerAuthorization;
using Common.Scenarios.Result;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Exceptions;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Transport;

namespace Client.Scenarios.PlayerInitialization;

/// <summary>
/// Leads from the loading screen to a player who is connected. A refusal ends in its screen and <see cref="NeedRestart"/>;
/// any other failure is thrown, and shown by the next start.
/// </summary>
public sealed class Scenario(LoginContext context, GameServers servers, ClientLoadingProfiler clientLoadingProfiler, LoadingMenu loadingMenu)
{
    private readonly GlobalContext _globalContext = context.globalContext;

    public interface IResult;

    public IEnumerator Process(ScenarioResult<IResult> scenarioResult, IAsyncOperation internetConnectionCheckOp)
    {
        context.analytics.SendInitializationStartedEvent();
        yield return ProcessInternal(scenarioResult, internetConnectionCheckOp);
        // NeedRestart counts as a failure here, even when the refusal showed no screen.
        if (scenarioResult.GetValue() is SuccessResult)
            context.analytics.SendInitializationSucceedEvent();
        else
            context.analytics.SendInitializationFailedEvent();
    }

    private IEnumerator ProcessInternal(ScenarioResult<IResult> scenarioResult, IAsyncOperation internetConnectionCheckOp)
    {
        var lastException = new LastExceptionScenario(context);
        yield return HandleLastException(lastException);
        // "Reconnect" must not fail for a check that was made before it
        if (lastException.hasShownScreen && internetConnectionCheckOp.isFailed)
            internetConnectionCheckOp = servers.internetConnectionChecker.Check();
        // Comes after the last failure's screen, so that a restart is not yet allowed while that
        // screen is up, and before the steps below that can throw.
        _globalContext.exceptionHandlerSelector.AllowApplicationRestart();
        yield return InitializeFacebook();
        // A failed check throws here, so authorization is not tried without a connection.
        yield return internetConnectionCheckOp.AwaitWithExceptionRethrow();

        var authorization = new ScenarioResult<AuthorizationScenario.IResult>();
        yield return new AuthorizationScenario(context, servers.playerAuthorizationServer, clientLoadingProfiler).Process(authorization, null);
        // The review server is tried when one is configured and the first server finds this client
        // newer than itself. The second attempt starts with the registration mode of the first and
        // gets no profiler. Its result replaces the first one, so a refusal by the review server
        // is the one the player sees.
        if (servers.playerAuthorizationReviewServer is { } reviewServer
            && authorization.GetValue() is AuthorizationScenario.ErrorResult { exception: ClientIsNewerException } first)
        {
            authorization = new();
            yield return new AuthorizationScenario(context, reviewServer, null).Process(authorization, first.registrationMode);
        }
        yield return loadingMenu.SetLoadingProgress(.5f);

        yield return authorization.GetValue() switch
        {
            AuthorizationScenario.SuccessResult success => HandleAuthorizationSuccess(scenarioResult, success),
            AuthorizationScenario.ErrorResult error => HandleAuthorizationError(scenarioResult, error),
            _ => throw new ArgumentOutOfRangeException(nameof(authorization))
        };
    }

    private IEnumerator HandleLastException(LastExceptionScenario scenario)
    {
        var repository = _globalContext.lastExceptionRepository;
        // The pattern also covers a null repository, which then counts as nothing to show.
        if (repository is not { hasLastException: true, needWatch: true })
            yield break;
        var exceptionInfo = repository.exceptionInfo;
        // Marked before the screen runs, so the mark does not depend on the player closing it. The
        // info is read first, so the screen has it whatever the mark does to the repository.
        repository.SetWatched();
        yield return scenario.Process(exceptionInfo);
    }

    private IEnumerator InitializeFacebook()
    {
        if (_globalContext.facebookModel.state == QuarnMobile.Facebook.State.NotAvailable)
            yield break;
        clientLoadingProfiler.SetBlock(ClientLoadingProfilerBlocks.InitializeFacebook);
        // Waits without rethrowing: a failed Facebook initialization does not stop the login, and
        // ModeSelectionScenario offers that sign-in only in the Initialized state.
        yield return _globalContext.facebookController.Initialize().WaitFinishedProcess();
        clientLoadingProfiler.SetUntrackedBlock();
    }

    private IEnumerator HandleAuthorizationSuccess(ScenarioResult<IResult> scenarioResult, AuthorizationScenario.SuccessResult successResult)
    {
        context.analytics.SendConnectToPlayersStartedEvent();
        var connectResult = new ScenarioResult<ConnectToPlayersServerScenario.IResult>();
        yield return new ConnectToPlayersServerScenario(context, servers.playersServer, successResult.playerServerClientInfo).Process(connectResult);
        switch (connectResult.GetValue())
        {
            case ConnectToPlayersServerScenario.ErrorResult(var exception):
                // The event has to go out before Rethrow, which leaves the method with no result
                // set and the loading progress still at one half.
                context.analytics.SendConnectToPlayersFailedEvent(exception, servers.playersServer.resolvedIpString);
                exception.Rethrow();
                break;
            case ConnectToPlayersServerScenario.SuccessResult(var player):
                context.analytics.SendConnectToPlayersSucceedEvent(servers.playersServer.resolvedIpString);
                scenarioResult.SetResult(new SuccessResult(player, successResult.currentPlayerAuthorization));
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(connectResult));
        }
        yield return loadingMenu.SetLoadingProgress(.8f);
    }

    private IEnumerator HandleAuthorizationError(ScenarioResult<IResult> scenarioResult, AuthorizationScenario.ErrorResult errorResult)
    {
        var screens = new ErrorScreens(context);
        // Maps the refusal to the screen that explains it; an exception without an arm of its own
        // gets the internal error screen. A ban's length is the difference of two times that come
        // with the exception, so the device clock plays no part: authorized at 10:00 and expiring
        // at 12:30 shows two and a half hours.
        var screen = errorResult.exception switch
        {
            ServerUnreachableException exception => ExplainUnreachableServer(screens, exception),
            LoginDisabledException or ClusterNotInitializedException or ClientIsNewerException => screens.ServerOfflineScenario(),
            ClientIsOlderException => screens.UpdateClientScenario(),
            PlayersMaxCountReachedException => screens.PlayersMaxCountReachedScenario(),
            PlayerBannedException ban => screens.BanScenario(ban.reason, ban.expirationUtc - ban.authorizationUtc),
            // the device's account has been cleared or replaced
            ProfileAnonymizedException or AccountRedirectionException => null,
            var exception => screens.InternalErrorScenario(new LogData(exception))
        };
        // With no screen to show, the flow goes straight to the restart.
        if (screen != null)
            yield return screen;
        scenarioResult.SetResult(new NeedRestart());
    }

    private IEnumerator ExplainUnreachableServer(ErrorScreens screens, Exception exception)
    {
        // Checks again instead of relying on the check from the start, as the connection may have
        // dropped since. If this one fails the player's own connection is named as the cause,
        // otherwise the server is.
        var check = servers.internetConnectionChecker.Check();
        yield return check.WaitFinishedProcess();
        yield return check.isFailed ? screens.NoInternetScenario(new LogData(exception)) : screens.ServerOfflineScenario();
    }

    /// <param name="currentPlayerAuthorization">The server that let the player in.</param>
    public sealed record SuccessResult(Player.Player player, PlayerAuthorization currentPlayerAuthorization) : IResult;

    public sealed record NeedRestart : IResult;
}
