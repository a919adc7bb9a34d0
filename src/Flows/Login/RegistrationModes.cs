/*
 * Holds the ways to register a new account, each an IMode that picks one registration call on the
 * server's IController and names itself for analytics. The flow that chose the mode can pass it
 * on, and Register is called later without knowing the kind. The external modes carry a user id
 * and token from constructor to call; Empty needs neither.
 */
using Client.Servers.PlayerAuthorization;
using Common.PlayerAuthorization;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation;

namespace Client.Scenarios.PlayerInitialization.Internal.Authorization.Registration.Modes;

/// <summary>How an account is to be made. No records, which would print their tokens.</summary>
public interface IMode
{
    string analyticsName { get; }

    IAsyncOperation<PlayerServerClientInfo> Register(IController server);
}

public sealed class Empty : IMode
{
    public string analyticsName => RegistrationModes.Empty;

    public IAsyncOperation<PlayerServerClientInfo> Register(IController server) => server.RegisterNative();
}

/// <summary>
/// Both arguments are strings, so a swapped pair would still compile: user id first, then token.
/// </summary>
public sealed class FacebookOAuth(string userId, string token) : IMode
{
    public string analyticsName => RegistrationModes.FacebookOAuth;

    public IAsyncOperation<PlayerServerClientInfo> Register(IController server) => server.RegisterFacebookOAuth(userId, token);
}

public sealed class FacebookOpenId(string userId, string token) : IMode
{
    public string analyticsName => RegistrationModes.FacebookOpenId;

    public IAsyncOperation<PlayerServerClientInfo> Register(IController server) => server.RegisterFacebookOpenId(userId, token);
}

public sealed class SignInWithApple(string userId, string token) : IMode
{
    public string analyticsName => RegistrationModes.SignInWithApple;

    public IAsyncOperation<PlayerServerClientInfo> Register(IController server) => server.RegisterSignInWithApple(userId, token);
}
