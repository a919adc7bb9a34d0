using Common.PlayerAuthorization;
using QuarnMobile.AsyncOperation;

namespace Client.Servers.PlayerAuthorization;

/// <summary>Gets a session on the players server, for the device's account or a new one.</summary>
public interface IController
{
    IAsyncOperation<PlayerServerClientInfo> Login();
    IAsyncOperation<PlayerServerClientInfo> RegisterNative();
    IAsyncOperation<PlayerServerClientInfo> RegisterFacebookOAuth(string userId, string token);
    IAsyncOperation<PlayerServerClientInfo> RegisterFacebookOpenId(string userId, string token);
    IAsyncOperation<PlayerServerClientInfo> RegisterSignInWithApple(string userId, string token);
}
