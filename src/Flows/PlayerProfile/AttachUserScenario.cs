/*
 * Signs the player in with Facebook or Apple and attaches that identity to the current account.
 * Both routes log in first, end quietly if the login was cancelled or failed in an expected way,
 * and then send the attach request. A refusal goes to RefusalProcess, which opens
 * SelectAccountScenario if the identity has an account already and throws otherwise.
 */
using System.Collections;
using Client.Ui.PlayerProfile;
using Common.GameplayProtocols.Player.ExternalAuthorization;
using Common.GameplayProtocols.Player.SignInWithApple;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Exceptions;
using QuarnMobile.Facebook;
using static QuarnMobile.SignInWithApple.Login.IController;

namespace Client.Scenarios.PlayerProfile;

/// <summary>Links the account to a sign-in. If that has an account already, the player chooses between the two.</summary>
public sealed class AttachUserScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly GlobalContext _globalContext = lobby.globalContext;

    public IEnumerator FacebookAttachProcess()
    {
        // Ends any earlier Facebook session first, so that the login starts without it.
        _globalContext.facebookController.Logout();
        var login = _globalContext.facebookController.Login(requestedLimitedTracking: _globalContext.adsTrackingModel.limitedByUser);
        yield return login.WaitFinishedProcess();
        // These failures leave the profile as it was. Others throw below, so login.result is read
        // only after a login that succeeded.
        if (login.exception is RequestCancelledException or RequestTimeoutException or RequestErrorException)
            yield break;
        if (login.isFailed)
            throw new Exception("Unhandled error during facebook login", login.exception);

        var attach = login.result switch
        {
            OAuthLoginResult identity => lobby.player.facebookController.AttachWithOAuth(identity.userId, identity.token),
            OpenIdLoginResult identity => lobby.player.facebookController.AttachWithOpenId(identity.userId, identity.token),
            _ => throw new ArgumentOutOfRangeException(nameof(login))
        };
        yield return attach.WaitFinishedProcess();
        if (attach.exception is { } refusal)
            yield return RefusalProcess(refusal, "Unhandled error during facebook attach");
    }

    public IEnumerator SignInWithAppleAttachProcess(PlayerProfileMenu menu)
    {
        // Clears the notice that an earlier attempt may have left.
        menu.SetSignInExpiredTextActive(false);
        var login = _globalContext.signInWithAppleLoginController.Login();
        yield return login.WaitFinishedProcess();
        if (login.exception is CancelLoginException or ErrorLoginException)
            yield break;
        login.exception?.Rethrow();

        var attach = lobby.player.signInWithAppleController.Attach(login.result.userId, login.result.token);
        yield return attach.WaitFinishedProcess();
        // Picked out before the general refusal, as RefusalProcess accepts only
        // UserAlreadyAttachedException. The menu shows the notice and the player can sign in
        // again.
        if (attach.exception is ExpiredTokenSoftProtocolException)
            menu.SetSignInExpiredTextActive(true);
        else if (attach.exception is { } refusal)
            yield return RefusalProcess(refusal, "Unhandled error during SignInWithApple attach");
    }

    /// <summary>
    /// This is no iterator, so the throw happens at the call itself, before anything is yielded.
    /// The refusal is kept as the inner exception.
    /// </summary>
    private IEnumerator RefusalProcess(Exception refusal, string unhandledMessage) =>
        new SelectAccountScenario(lobby, refusal as UserAlreadyAttachedException ?? throw new Exception(unhandledMessage, refusal)).Process();
}
