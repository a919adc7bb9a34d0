/*
 * Logs the device's account in or registers one at the authorization server, and brings the local
 * account in line with the answer. Each public method starts a process on the parallel processor,
 * which waits for the shared address lookup, makes a requester and sends one call. Some failures
 * change the local account first and are then rethrown, so the caller still sees them and has to
 * start a new call to go on.
 */
using System.Collections;
using Client.Services.HostResolver;
using Common.PlayerAuthorization;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Exceptions;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Transport;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Processes;

namespace Client.Servers.PlayerAuthorization;

using ICaller = IRequest.ICaller;

/// <summary>The authorization server, as this device's account sees it. Its host is looked up once.</summary>
public sealed class PlayerAuthorization(
    IProcessor parallelProcessor,
    Services.Network.Network network,
    Host playerAuthorizationHost,
    LocalAccount.IModel localAccount,
    LocalAccount.IController localAccountController,
    AccountCreationInfoFactory accountCreationInfoFactory,
    InternetConnectionChecker internetConnectionChecker) : IController, ICheatsController
{
    /// <summary>
    /// Kept in a field so that all requests await the same lookup and use the same address.
    /// </summary>
    private readonly IAsyncOperation<ServerAddress> _serverAddress = new HostResolver(parallelProcessor, playerAuthorizationHost).operation;

    public IAsyncOperation<PlayerServerClientInfo> Login() => parallelProcessor.StartAsyncOperation<PlayerServerClientInfo>(LoginProcess);

    public IAsyncOperation<PlayerServerClientInfo> RegisterNative() =>
        Register((caller, info) => caller.ProvideAccountAndLogin(info));

    public IAsyncOperation<PlayerServerClientInfo> RegisterFacebookOAuth(string userId, string token) =>
        Register((caller, info) => caller.ProvideAccountByFacebookOAuthAndLogin(info, userId, token));

    public IAsyncOperation<PlayerServerClientInfo> RegisterFacebookOpenId(string userId, string token) =>
        Register((caller, info) => caller.ProvideAccountByFacebookOpenIdAndLogin(info, userId, token));

    public IAsyncOperation<PlayerServerClientInfo> RegisterSignInWithApple(string userId, string token) =>
        Register((caller, info) => caller.ProvideAccountBySignInWithAppleAndLogin(info, userId, token));

    public IAsyncOperation GetPlayerAccountByNickname(string nickname) =>
        parallelProcessor.StartAsyncOperation(() => ChangeAccountProcess(nickname));

    /// <summary>
    /// The registrations differ only in the call they send. It is passed as a delegate because the
    /// requester can be made only once the process has the address.
    /// </summary>
    private IAsyncOperation<PlayerServerClientInfo> Register(Func<ICaller, AccountCreationInfo, IAsyncOperation<RegistrationInfo>> request) =>
        parallelProcessor.StartAsyncOperation<PlayerServerClientInfo>(result => RegistrationProcess(request, result));

    private IEnumerator LoginProcess(AsyncResult<PlayerServerClientInfo> result)
    {
        yield return _serverAddress.AwaitWithExceptionRethrow();
        var login = CreateCaller().Login(localAccount.loginToken ?? "");
        // Waits without throwing, so that the switch can act on the exception before it is
        // rethrown.
        yield return login.WaitFinishedProcess();
        switch (login.exception)
        {
            // The server no longer has a usable account for this token, so the local one is
            // cleared. The login itself still fails below.
            case LoginTokenNotFoundException or ProfileAnonymizedException:
                localAccountController.Clear();
                break;
            // The exception itself carries the token, id and age of the account to use instead.
            // This login still fails; the next one reads its token from the local account again.
            case AccountRedirectionException target:
                localAccountController.ChangeAccount(target.loginToken, target.publicPlayerId, target.age);
                break;
            case ServerUnreachableException:
                // If the check fails, its exception goes out in place of
                // ServerUnreachableException, which tells a missing internet connection from a
                // server that is down.
                yield return internetConnectionChecker.Check().AwaitWithExceptionRethrow();
                break;
        }
        // Throws on any failure, so the result is set only after a successful login.
        login.exception?.Rethrow();
        result.Set(login.result);
    }

    private IEnumerator RegistrationProcess(
        Func<ICaller, AccountCreationInfo, IAsyncOperation<RegistrationInfo>> request,
        AsyncResult<PlayerServerClientInfo> result)
    {
        yield return _serverAddress.AwaitWithExceptionRethrow();
        var registration = request(CreateCaller(), accountCreationInfoFactory.Generate());
        yield return registration.WaitFinishedProcess();
        // The id and age in the refused request came from the local account, so it is cleared
        // before the failure goes on.
        if (registration.exception is WrongAccountCreationInfoException)
            localAccountController.Clear();
        registration.exception?.Rethrow();

        // An existing account brings its own id and age, which must replace the local ones
        // together with the token. For any other account only the token is new.
        if (registration.result.account is ExistingAccount account)
            ChangeAccount(account);
        else
            localAccountController.SetLoginToken(registration.result.account.loginToken);
        // Set last, so the local account is already up to date when the caller gets its result.
        result.Set(registration.result.playerServerClientInfo);
    }

    /// <summary>
    /// Only swaps the local account. It yields no session, so a login has to follow.
    /// </summary>
    private IEnumerator ChangeAccountProcess(string nickname)
    {
        yield return _serverAddress.AwaitWithExceptionRethrow();
        var account = CreateCaller().GetAccountByNickname(nickname);
        // A failure is thrown right here, before the local account is touched.
        yield return account.AwaitWithExceptionRethrow();
        ChangeAccount(account.result);
    }

    /// <summary>
    /// The address lookup must have succeeded by now, which is why each process awaits it first.
    /// </summary>
    private ICaller CreateCaller() => network.CreateRequester<ICaller>(_serverAddress.result);

    private void ChangeAccount(ExistingAccount account) =>
        localAccountController.ChangeAccount(account.loginToken, account.publicPlayerId, account.age);
}
