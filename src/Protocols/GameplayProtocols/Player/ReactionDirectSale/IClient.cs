/*
 * Lets the server withdraw one reaction offer from the client: the sender's call takes a batch,
 * the receiver gets just the key.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ReactionDirectSale;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void DeactivateProduct(RpcBatch batch, string reactionKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void DeactivateProduct(string reactionKey);
    }
}
