/*
 * Declares the call that reports an array of errors to the server, along with the build number of
 * the sender.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.LastException;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Each Error has its own buildNumber, which may differ from senderBuildNumber.
        /// </summary>
        IAsyncOperation SetErrors(Error[] errors, int senderBuildNumber);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetErrors(Error[] errors, int senderBuildNumber);
    }
}
