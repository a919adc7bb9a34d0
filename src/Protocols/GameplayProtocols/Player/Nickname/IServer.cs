/*
 * Declares the client's request to set a nickname, which the sender awaits as an operation and the
 * receiver runs as an enumerator.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Nickname;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetNickname(string nickname);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetNickname(string nickname);
    }
}
