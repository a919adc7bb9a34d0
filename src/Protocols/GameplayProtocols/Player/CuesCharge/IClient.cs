/*
 * Declares the charge messages sent to the client, batched on the sender side and mirrored on the
 * receiver side. All three name the cue by key. UnlockCueCharge brings a full Charge for a new
 * entry, whereas the other two each change one field of it.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CuesCharge;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void ChangeChargeValue(RpcBatch batch, string cueKey, int value);
        void UnlockCueCharge(RpcBatch batch, string cueKey, ServerContext.Charge cueChargeContext);
        void ChangeAutoChargeUp(RpcBatch batch, string cueKey, bool isAutoCharge);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ChangeChargeValue(string cueKey, int value);
        void UnlockCueCharge(string cueKey, ServerContext.Charge cueChargeContext);
        void ChangeAutoChargeUp(string cueKey, bool isAutoCharge);
    }
}
