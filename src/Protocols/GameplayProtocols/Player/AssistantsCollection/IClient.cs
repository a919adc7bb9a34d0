/*
 * Tells the client, within a batch, that the player now owns the assistant with the given key.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AssistantsCollection;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void AddOwnedAssistant(RpcBatch batch, string assistantKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AddOwnedAssistant(string assistantKey);
    }
}
