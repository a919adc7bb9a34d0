/*
 * Remembers which points the road map last showed. Two requests write the plain value and the
 * maximum separately; both bring back only their completion, so the receiver coroutines need no
 * RpcResult.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.GeneralProgressRoadMap;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation UpdateLastShownPoints(int value);
        IAsyncOperation UpdateLastShownMaxProgressPoints(int value);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator UpdateLastShownPoints(int value);
        IEnumerator UpdateLastShownMaxProgressPoints(int value);
    }
}

public sealed class ServerContext
{
    public int lastShownPoints;
    public int lastShownMaxProgress;
}
