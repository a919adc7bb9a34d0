using System.Collections;
using Common.DataTypes;
using Common.PlayerAuthorization;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Server;
using QuarnMobile.Processes;

namespace Services.Tests.Client.Servers.PlayerAuthorization;

/// <summary>Knows one account, that of Ann.</summary>
public sealed class AuthorizationServer(IProcessor processor) : BaseRequestHandler<IRequest>(processor), IRequest.IExecutor
{
    private static readonly ExistingAccount _ann = new() { loginToken = "ann's token", publicPlayerId = "ANN", age = Age.Adult };

    /// <summary>Thrown at every login and registration.</summary>
    public Exception? refusal;

    public AccountCreationInfo? received;

    public IEnumerator ProvideAccountAndLogin(RpcResult<RegistrationInfo> result, AccountCreationInfo accountCreationInfo) =>
        Register(result, accountCreationInfo, new Account { loginToken = "new token" });

    public IEnumerator ProvideAccountByFacebookOAuthAndLogin(RpcResult<RegistrationInfo> result, AccountCreationInfo accountCreationInfo, string userId, string token) =>
        Register(result, accountCreationInfo, userId == "ann" && token == "secret" ? _ann : throw new InvalidCredentialsException());

    public IEnumerator ProvideAccountByFacebookOpenIdAndLogin(RpcResult<RegistrationInfo> result, AccountCreationInfo accountCreationInfo, string userId, string token) =>
        ProvideAccountByFacebookOAuthAndLogin(result, accountCreationInfo, userId, token);

    public IEnumerator ProvideAccountBySignInWithAppleAndLogin(
        RpcResult<RegistrationInfo> result, AccountCreationInfo accountCreationInfo, string userId, string token) =>
        ProvideAccountByFacebookOAuthAndLogin(result, accountCreationInfo, userId, token);

    public IEnumerator GetAccountByNickname(RpcResult<ExistingAccount> result, string nickname)
    {
        yield return null;
        result.Set(nickname == "Ann" ? _ann : throw new NoAccountByNicknameException());
    }

    public IEnumerator Login(RpcResult<PlayerServerClientInfo> result, string loginToken)
    {
        yield return null;
        result.Set(refusal == null ? CreateSession($"session of {loginToken}") : throw refusal);
    }

    private IEnumerator Register(RpcResult<RegistrationInfo> result, AccountCreationInfo accountCreationInfo, Account account)
    {
        yield return null;
        received = accountCreationInfo;
        result.Set(refusal == null
            ? new RegistrationInfo { account = account, playerServerClientInfo = CreateSession("first session") }
            : throw refusal);
    }

    private static PlayerServerClientInfo CreateSession(string token) => new() { host = new Host("players", 1), sessionToken = token };
}
