using Client.Servers.PlayerAuthorization;
using Common.PlayerAuthorization;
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
    public string analyticsName => "empty";

    public IAsyncOperation<PlayerServerClientInfo> Register(IController server) => server.RegisterNative();
}

public sealed class FacebookOAuth(string userId, string token) : IMode
{
    public string analyticsName => "facebook_oauth";

    public IAsyncOperation<PlayerServerClientInfo> Register(IController server) => server.RegisterFacebookOAuth(userId, token);
}

public sealed class FacebookOpenId(string userId, string token) : IMode
{
    public string analyticsName => "facebook_openid";

    public IAsyncOperation<PlayerServerClientInfo> Register(IController server) => server.RegisterFacebookOpenId(userId, token);
}

public sealed class SignInWithApple(string userId, string token) : IMode
{
    public string analyticsName => "apple";

    public IAsyncOperation<PlayerServerClientInfo> Register(IController server) => server.RegisterSignInWithApple(userId, token);
}
