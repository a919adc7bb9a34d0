/*
 * Lets the player sign in with Apple or Facebook and hands back the registration mode made from
 * that identity, or null when the menu is closed. Process runs the menu's loop until
 * _breakLifeCycleToken is cancelled and then reads _mode; the button handlers set both through
 * Finish. A sign-in that is cancelled or fails in an expected way returns without Finish, so the
 * loop goes on and the player can try again. An instance serves one run, since nothing here resets
 * the token.
 */
using System.Collections;
using Client.Scenarios.PlayerInitialization.Internal.Authorization.Registration.Modes;
using Client.Ui;
using Common.CancellationToken;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Exceptions;
using QuarnMobile.Facebook;
using QuarnMobile.Ui.MenuSystem;
using static QuarnMobile.SignInWithApple.Login.IController;

namespace Client.Scenarios.PlayerInitialization.Internal.Authorization.Registration;

/// <summary>Gets an identity to register with. Its menu stays until a sign-in succeeds or the player closes it.</summary>
public sealed class ExternalAuthorizationScenario(LoginContext context, bool canSignInWithApple, bool canSignInWithFacebook)
{
    private readonly GlobalContext _globalContext = context.globalContext;
    private readonly CancellationToken _breakLifeCycleToken = new();
    private IMode? _mode;

    public IEnumerator Process(ScenarioResult<IMode?> scenarioResult)
    {
        yield return context.menuManager.Run<AuthorizationTypeSelectionMenu, AuthorizationTypeSelectionMenu.Context>(
            new() { canSignInWithApple = canSignInWithApple, canSignInWithFacebook = canSignInWithFacebook },
            menu => new Builder()
                .AddAction(menu.closeClickRegistrator, Close)
                .AddAction(menu.signInWithAppleClickRegistrator, SignInWithApple)
                .AddAction(menu.signInWithFacebookClickRegistrator, SignInWithFacebook)
                .Build()
                .LoopProcess(_breakLifeCycleToken),
            waitsForHiding: false);
        // Cancelling goes through Finish, so _mode is settled by now, and null says that the
        // player closed the menu.
        scenarioResult.SetResult(_mode);
    }

    private void Close()
    {
        context.analytics.SendSignInMenuClosedManuallyEvent();
        Finish(null);
    }

    private IEnumerator SignInWithApple()
    {
        context.analytics.SendSignInWithAppleStartedEvent();
        yield return new InitializeAttScenario(context).Process();
        var login = _globalContext.signInWithAppleLoginController.Login();
        yield return login.WaitFinishedProcess();
        switch (login.exception)
        {
            case null:
                context.analytics.SendSignInWithAppleSucceedEvent();
                Finish(new Modes.SignInWithApple(login.result.userId, login.result.token));
                break;
            // A cancelled sign-in is reported apart from an error and without a message, so the
            // two can be told apart in the analytics.
            case CancelLoginException:
                context.analytics.SendSignInWithAppleFailedEvent(cancelled: true, errorMessage: null);
                break;
            case ErrorLoginException error:
                context.analytics.SendSignInWithAppleFailedEvent(cancelled: false, error.message);
                break;
            default:
                // Other types are no normal outcome of a sign-in, so they leave the coroutine
                // instead of bringing the player back to the menu.
                login.exception.Rethrow();
                break;
        }
    }

    private IEnumerator SignInWithFacebook()
    {
        // Ends a session left from an earlier attempt, so the login below starts without one.
        _globalContext.facebookController.Logout();
        context.analytics.SendFacebookSignInStartedEvent();
        // Has to come before Login, which is told whether the player limits tracking; that may be
        // decided only in this step.
        yield return new InitializeAttScenario(context).Process();
        var login = _globalContext.facebookController.Login(requestedLimitedTracking: _globalContext.adsTrackingModel.limitedByUser);
        yield return login.WaitFinishedProcess();
        if (login.exception is { } exception)
        {
            context.analytics.SendFacebookSignInFailedEvent(exception);
            // These three bring the player back to the menu. Another type is thrown on, wrapped,
            // with the cause as its inner exception.
            if (exception is RequestCancelledException or RequestTimeoutException or RequestErrorException)
                yield break;
            throw new Exception("Unhandled error during initial facebook login", exception);
        }
        // Facebook's answer holds one of two kinds of token, and each has its own registration
        // mode. The switch is evaluated before Finish is called, so an unknown kind throws while
        // the menu's loop is still uncancelled.
        Finish(login.result switch
        {
            OAuthLoginResult identity => new FacebookOAuth(identity.userId, identity.token),
            OpenIdLoginResult identity => new FacebookOpenId(identity.userId, identity.token),
            _ => throw new ArgumentOutOfRangeException(nameof(login))
        });
        context.analytics.SendFacebookSignInSucceedEvent();
    }

    private void Finish(IMode? mode)
    {
        // Set before the token is cancelled, so that whatever the cancellation wakes finds the
        // mode in place.
        _mode = mode;
        _breakLifeCycleToken.CancelRequest();
    }
}
