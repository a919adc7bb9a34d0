/*
 * Lets the client report that the rating prompt was watched; the request takes no arguments and
 * yields no value.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.RateUs;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched();
    }
}
