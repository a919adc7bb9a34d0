using QuarnMobile.AsyncOperation;

namespace Client.Servers.PlayerAuthorization;

public interface ICheatsController
{
    /// <summary>Makes this device play with another player's account. The server allows it only to developers.</summary>
    IAsyncOperation GetPlayerAccountByNickname(string nickname);
}
