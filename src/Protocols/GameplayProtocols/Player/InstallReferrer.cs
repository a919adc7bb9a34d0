/*
 * Declares the call that hands the server a dictionary of install referrer data, and the context
 * whose single flag travels separately from that call.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.InstallReferrer;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Values may be null, so a reader has to handle a key that is present without a value.
        /// </summary>
        IAsyncOperation SetInstallReferrer(Dictionary<string, object?> dict);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetInstallReferrer(Dictionary<string, object?> dict);
    }
}

public sealed class ServerContext
{
    public bool requested;
}
