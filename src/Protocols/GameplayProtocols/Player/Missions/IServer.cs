/*
 * Declares the client's request to swap a mission by key; no value comes back, and
 * IClient.SwapMission carries the replacement.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Missions;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SwapMission(string missionKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SwapMission(string missionKey);
    }
}
