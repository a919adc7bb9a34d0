/*
 * Carries three control preferences between client and server: the aim wheel, left-handed play and
 * the key of a table control sensitivity. Both protocols have one setter for each, so a preference
 * can change without the others being sent. ServerContext holds the three values together, with
 * the sensitivity keys on offer.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClientPrefs;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// The batch is an argument of the sender only; the receiver's method of the same name gets
        /// just the value.
        /// </summary>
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

public sealed class ServerContext
{
    public bool aimWheelAvailable;
    public bool leftHanded;
    public required string tableControlSensitivityKey;
    /// <summary>
    /// Required like the key above, so an object initializer must set both.
    /// </summary>
    public required string[] availableTableControlSensitivityKeys;
}
