/*
 * Tells the client that hard mode is forced or the tutorial finished; neither call carries a value
 * to clear its flag.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.UpgradeCueTutorial;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetHardModeForced(RpcBatch batch);
        void SetTutorialFinished(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetHardModeForced();
        void SetTutorialFinished();
    }
}
