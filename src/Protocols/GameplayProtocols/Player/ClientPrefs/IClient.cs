/*
 * Tells the client of preference changes one at a time; each sender method has a receiver method
 * of the same name that takes the same value but not the RpcBatch.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClientPrefs;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetAimWheelAvailable(RpcBatch batch, bool available);
        void SetLeftHanded(RpcBatch batch, bool leftHanded);
        void SetTableControlSensitivityKey(RpcBatch batch, string tableControlSensitivityKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetAimWheelAvailable(bool available);
        void SetLeftHanded(bool leftHanded);
        void SetTableControlSensitivityKey(string tableControlSensitivityKey);
    }
}
