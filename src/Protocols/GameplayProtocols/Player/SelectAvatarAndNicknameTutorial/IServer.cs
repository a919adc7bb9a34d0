/*
 * Sends the player's choice to the server, either avatar and nickname in one call or the nickname
 * alone. Neither call returns data, so a sender can wait just for completion.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SelectAvatarAndNicknameTutorial;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation ApplyAvatarAndNickname(string avatarKey, string nickname);
        IAsyncOperation ApplyNickname(string nickname);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ApplyAvatarAndNickname(string avatarKey, string nickname);
        IEnumerator ApplyNickname(string nickname);
    }
}
