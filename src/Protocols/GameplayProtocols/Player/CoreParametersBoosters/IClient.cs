/*
 * Declares the booster messages sent to the client, with a batched sender method for each receiver
 * method. Both messages name the booster by key, and counts travel as differences, so each change
 * must be applied exactly once.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CoreParametersBoosters;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void ChangeCount(RpcBatch batch, string boosterKey, int delta);
        void UnlockBooster(RpcBatch batch, string boosterKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ChangeCount(string boosterKey, int delta);
        void UnlockBooster(string boosterKey);
    }
}
