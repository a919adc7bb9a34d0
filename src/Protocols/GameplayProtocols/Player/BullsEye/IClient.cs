/*
 * Defines the calls that keep a client's copy of the event up to date. SetAvailable delivers the
 * full available state, and the two Change calls each replace one of its fields, the rotation time
 * or the table progress, where null clears the table.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.BullsEye;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetAvailable(RpcBatch batch, AvailableServerStateContext availableServerStateContext);
        void ChangeNextRotationUtc(RpcBatch batch, DateTime nextRotationUtc);
        void ChangeTableProgress(RpcBatch batch, AvailableServerStateContext.TableProgress? tableProgress);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetAvailable(AvailableServerStateContext availableServerStateContext);
        void ChangeNextRotationUtc(DateTime nextRotationUtc);
        void ChangeTableProgress(AvailableServerStateContext.TableProgress? tableProgress);
    }
}
