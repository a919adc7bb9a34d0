/*
 * Answers the requests that register players or log them in. Answer runs the decision in a server
 * transaction and sets the result; a refusal is an exception and leaves the result unset. New
 * players go through Register and Welcome, known ones get a further login token from HandOver or
 * go straight to Admit. Admit has the last word and issues the session token that the client then
 * shows to Entrance.
 */
using System.Collections;
using Common.PlayerAuthorization;
using Common.SignIn;
using LocalServer.Features;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Server;
using NewAccount = Common.PlayerAuthorization.Account;

namespace LocalServer;

/// <summary>Registers players and logs them in.</summary>
internal sealed class Authorization(Server server) : BaseRequestHandler<IRequest>(server.network.processor), IRequest.IExecutor
{
    private const int MaxPublicIdLength = 64;

    /// <summary>
    /// Both fields are read once, so the server must have its accounts and the Operator before it
    /// constructs this handler.
    /// </summary>
    private readonly Accounts _accounts = server.accounts;
    private readonly Operator _operator = server.Get<Operator>();

    public IEnumerator ProvideAccountAndLogin(RpcResult<RegistrationInfo> result, AccountCreationInfo accountCreationInfo) =>
        Answer(result, () => Welcome(Register(accountCreationInfo)));

    public IEnumerator ProvideAccountByFacebookOAuthAndLogin(RpcResult<RegistrationInfo> result, AccountCreationInfo accountCreationInfo, string userId, string token) =>
        Answer(result, () => SignIn(accountCreationInfo, SignInProvider.Facebook, userId, token));

    public IEnumerator ProvideAccountByFacebookOpenIdAndLogin(RpcResult<RegistrationInfo> result, AccountCreationInfo accountCreationInfo, string userId, string token) =>
        Answer(result, () => SignIn(accountCreationInfo, SignInProvider.Facebook, userId, token));

    public IEnumerator ProvideAccountBySignInWithAppleAndLogin(
        RpcResult<RegistrationInfo> result, AccountCreationInfo accountCreationInfo, string userId, string token) =>
        Answer(result, () => SignIn(accountCreationInfo, SignInProvider.Apple, userId, token));

    public IEnumerator GetAccountByNickname(RpcResult<ExistingAccount> result, string nickname) => Answer(result, () =>
    {
        // Without cheats the answer is the same as for a nickname that nobody has.
        if (!server.options.allowsCheats)
            throw new NoAccountByNicknameException();
        // Nicknames needn't be unique. Of two namesakes the one with the later lastUtc is handed
        // over; with none, MaxBy gives null and the request is refused. Going through all loads
        // every account.
        var namesakes = _accounts.all.Where(account => account.Get<Nickname>().state.nickname == nickname);
        return HandOver(namesakes.MaxBy(account => account.Get<Sessions>().state.lastUtc) ?? throw new NoAccountByNicknameException());
    });

    public IEnumerator Login(RpcResult<PlayerServerClientInfo> result, string loginToken)
    {
        // This method has no yield, so its checks run as soon as it is called, while Admit waits
        // for the first step of the enumerator that Answer returns.
        RequireOpenLogins();
        if (string.IsNullOrEmpty(loginToken))
            throw new EmptyLoginTokenException();
        var account = _accounts.FindByLoginToken(loginToken) ?? throw new LoginTokenNotFoundException();
        // in a transaction of its own, as the refusal mustn't take the new token back
        if (server.Transact(() => account.Get<Access>().FindRedirection() is { } target ? HandOver(target) : null) is { } other)
            throw new AccountRedirectionException { publicPlayerId = other.publicPlayerId, loginToken = other.loginToken, age = other.age };
        return Answer(result, () => Admit(account));
    }

    private IEnumerator Answer<T>(RpcResult<T> result, Func<T> decide)
    {
        // As an iterator, it does nothing until its first step. If decide throws, Set is not
        // reached.
        result.Set(server.Transact(decide));
        yield break;
    }

    private RegistrationInfo SignIn(AccountCreationInfo info, SignInProvider provider, string userId, string token)
    {
        // Everything here shares the one transaction of Answer, so when Admit refuses, because the
        // server is full for example, the new account, its identity and its login token are taken
        // back too.
        RequireOpenLogins();
        // A null token or user id fails here as well, so the lines below can rely on both.
        if (!server.signInTokens.IsValid(token, provider, userId))
            throw new InvalidCredentialsException();
        // For a known identity the creation info is ignored, and the reply carries the public id
        // of the account that was bound earlier.
        if (_accounts.FindByIdentity(provider, userId) is { } known)
            return new RegistrationInfo { account = HandOver(known), playerServerClientInfo = Admit(known) };
        var account = Register(info);
        _accounts.BindIdentity(account, provider, userId);
        // ReadName checks nothing itself and relies on IsValid having accepted the token above.
        account.Get<Nickname>().TakeFrom(SignInTokens.ReadName(token));
        return Welcome(account);
    }

    private Account Register(AccountCreationInfo info)
    {
        RequireOpenLogins();
        // The client chooses the id. Null info, a null or empty id, one of 65 characters and one
        // already taken are refused; 64 characters still pass.
        if (info is not { publicPlayerId: { Length: > 0 and <= MaxPublicIdLength } publicId } || _accounts.Find(publicId) != null)
            throw new WrongAccountCreationInfoException();
        var account = _accounts.Create(publicId);
        account.Get<Registration>().Record(info);
        return account;
    }

    /// <summary>
    /// The client chose the public id itself, so the reply needs only the login token; HandOver
    /// sends the id along.
    /// </summary>
    private RegistrationInfo Welcome(Account account) =>
        new() { account = new NewAccount { loginToken = _accounts.IssueLoginToken(account) }, playerServerClientInfo = Admit(account) };

    private ExistingAccount HandOver(Account account) =>
        new() { loginToken = _accounts.IssueLoginToken(account), publicPlayerId = account.publicId, age = account.Get<Registration>().state.age };

    private PlayerServerClientInfo Admit(Account account)
    {
        // A ban is told before a full server, so a banned player learns the reason whatever the
        // load.
        if (account.Get<Access>().currentBan is { } ban)
            throw new PlayerBannedException { reason = ban.reason, expirationUtc = ban.expirationUtc, authorizationUtc = server.calendar.now };
        // The account's own session doesn't count, as Entrance ends it when the new one comes.
        // With a limit of 100, a player who is one of 100 connected may log in again, but a 101st
        // is refused.
        if (_accounts.connected.Count(other => other != account) >= _operator.playerLimit)
            throw new PlayersMaxCountReachedException();
        return new PlayerServerClientInfo
        {
            host = server.host,
            sessionToken = server.Get<SessionTokens>().Issue(account),
            newPlayer = account.Get<Sessions>().state.count == 0
        };
    }

    private void RequireOpenLogins()
    {
        if (_operator.areLoginsClosed)
            throw new LoginDisabledException();
    }
}
