/*
 * Drives the cue upgrade tutorial. The client asks to upgrade a cue by its key, and is told when
 * hard mode is forced and when the tutorial is finished.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.UpgradeCueTutorial;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Carries no value, and no call reverts it, so the client can't be told to lift forced
        /// hard mode.
        /// </summary>
        void SetHardModeForced(RpcBatch batch);
        void SetTutorialFinished(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetHardModeForced();
        void SetTutorialFinished();
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation UpgradeCue(string cueKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator UpgradeCue(string cueKey);
    }
}

public sealed class ServerContext
{
    public bool isHardModeForced;
    public bool isFinished;
}
