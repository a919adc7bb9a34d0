/*
 * Defines the requests that turn a device, an external identity or a login token into a session on
 * the players server. A ProvideAccount method answers with an account and a session at once, while
 * Login needs only the token of an account that exists already. ICaller and IExecutor are the two
 * ends of the same calls. The exceptions derive from BaseProtocolException and name the reasons
 * for a refusal; some carry data that the player's side needs to go on.
 */
using System.Collections;
using Common.DataTypes;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Protocol.Request;

namespace Common.PlayerAuthorization;

public interface IRequest : IRpcRequestProtocol<IRequest.ICaller, IRequest.IExecutor>
{
    public interface ICaller : IRpcRequestCaller
    {
        /// <summary>
        /// The answer holds the session as well as the account, so no Login has to follow it.
        /// </summary>
        IAsyncOperation<RegistrationInfo> ProvideAccountAndLogin(AccountCreationInfo accountCreationInfo);
        /// <summary>
        /// Takes the same parameters as the OpenID variant below, so only the choice of method
        /// tells the executor which kind of Facebook token it has to check.
        /// </summary>
        IAsyncOperation<RegistrationInfo> ProvideAccountByFacebookOAuthAndLogin(AccountCreationInfo accountCreationInfo, string userId, string token);
        IAsyncOperation<RegistrationInfo> ProvideAccountByFacebookOpenIdAndLogin(AccountCreationInfo accountCreationInfo, string userId, string token);
        IAsyncOperation<RegistrationInfo> ProvideAccountBySignInWithAppleAndLogin(AccountCreationInfo accountCreationInfo, string userId, string token);
        IAsyncOperation<ExistingAccount> GetAccountByNickname(string nickname);
        IAsyncOperation<PlayerServerClientInfo> Login(string loginToken);
    }

    /// <summary>
    /// Mirrors ICaller method by method, so change both together. A C# iterator cannot have ref or
    /// out parameters, which is why the answer goes into the RpcResult that comes first.
    /// </summary>
    public interface IExecutor : IRpcRequestExecutor
    {
        IEnumerator ProvideAccountAndLogin(RpcResult<RegistrationInfo> result, AccountCreationInfo accountCreationInfo);
        IEnumerator ProvideAccountByFacebookOAuthAndLogin(RpcResult<RegistrationInfo> result, AccountCreationInfo accountCreationInfo, string userId, string token);
        IEnumerator ProvideAccountByFacebookOpenIdAndLogin(RpcResult<RegistrationInfo> result, AccountCreationInfo accountCreationInfo, string userId, string token);
        IEnumerator ProvideAccountBySignInWithAppleAndLogin(RpcResult<RegistrationInfo> result, AccountCreationInfo accountCreationInfo, string userId, string token);

        /// <summary>Gives another player's login token away, so it must refuse every caller who may not use cheats.</summary>
        IEnumerator GetAccountByNickname(RpcResult<ExistingAccount> result, string nickname);

        IEnumerator Login(RpcResult<PlayerServerClientInfo> result, string loginToken);
    }
}

/// <summary>
/// Left unsealed because ExistingAccount extends it. The token alone is what Login asks for, so
/// treat it as a secret.
/// </summary>
public class Account
{
    public required string loginToken;
}

public sealed class AccountCreationInfo
{
    /// <summary>"Ios", "Android" or "Unknown".</summary>
    public required string platform;

    public TimeSpan utcOffset;
    /// <summary>
    /// Nullable here, while ExistingAccount requires it: a new player may have no public id to
    /// send.
    /// </summary>
    public string? publicPlayerId;
    public int buildNumber;
    public required string bundleVersion;
    public Age age;
}

/// <summary>
/// Adds the public id and the age to the token, and is also the direct answer of
/// GetAccountByNickname.
/// </summary>
public sealed class ExistingAccount : Account
{
    public required string publicPlayerId;
    public Age age;
}

/// <summary>The way to the players server, for one session.</summary>
public sealed class PlayerServerClientInfo
{
    public required Host host;
    public required string sessionToken;
    public bool newPlayer;
}

public sealed class RegistrationInfo
{
    /// <summary>An <see cref="ExistingAccount"/> when the player already had one.</summary>
    public required Account account;

    public required PlayerServerClientInfo playerServerClientInfo;
}

/// <summary>The player now plays with the account that this names.</summary>
public sealed class AccountRedirectionException : BaseProtocolException
{
    public required string publicPlayerId;
    public required string loginToken;
    public Age age;
}

public sealed class AccountRedirectionNotFoundException : BaseProtocolException;

/// <summary>
/// Common.Players declares a type of the same name, and a catch clause for one does not catch the
/// other.
/// </summary>
public sealed class ClusterNotInitializedException : BaseProtocolException;

public sealed class EmptyLoginTokenException : BaseProtocolException;

public sealed class InvalidCredentialsException : BaseProtocolException;

public sealed class LoginDisabledException : BaseProtocolException;

public sealed class LoginTokenNotFoundException : BaseProtocolException;

public sealed class NoAccountByNicknameException : BaseProtocolException;

public sealed class PlayerBannedException : BaseProtocolException
{
    public BanReason reason;
    /// <summary>
    /// Null when no end is given, so check it before any countdown.
    /// </summary>
    public DateTime? expirationUtc;
    public DateTime authorizationUtc;
}

public sealed class PlayerLockedException : BaseProtocolException;

public sealed class PlayersMaxCountReachedException : BaseProtocolException;

public sealed class ProfileAnonymizedException : BaseProtocolException;

public sealed class WrongAccountCreationInfoException : BaseProtocolException;
