/*
 * Brings changes in the reaction collection to the client, one key a call: a reaction was
 * unlocked, or was marked as watched.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ReactionsCollection;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void UnlockReaction(RpcBatch batch, string reactionKey);
        void SetReactionWatched(RpcBatch batch, string reactionKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void UnlockReaction(string reactionKey);
        void SetReactionWatched(string reactionKey);
    }
}
