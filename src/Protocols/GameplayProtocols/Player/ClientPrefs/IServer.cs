/*
 * Lets the client change one preference at a time on the server. The sender gets an
 * IAsyncOperation to follow the call, while the receiver is a coroutine, whose work can spread
 * over several steps.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClientPrefs;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetAimWheelAvailable(bool available);
        IAsyncOperation SetLeftHanded(bool leftHanded);
        IAsyncOperation SetTableControlSensitivityKey(string tableControlSensitivityKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetAimWheelAvailable(bool available);
        IEnumerator SetLeftHanded(bool leftHanded);
        IEnumerator SetTableControlSensitivityKey(string tableControlSensitivityKey);
    }
}
