/*
 * Defines the client's requests for anonymizing a profile as separate steps. Start yields a
 * string, Finish needs a confirmation token, and Cancel takes no argument.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ProfileAnonymization;

[Secret]
public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<string> Start();
        IAsyncOperation Cancel();
        IAsyncOperation Finish(string confirmationToken);
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// The string travels back through result.
        /// </summary>
        IEnumerator Start(RpcResult<string> result);
        IEnumerator Cancel();
        IEnumerator Finish(string confirmationToken);
    }
}
