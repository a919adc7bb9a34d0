/*
 * Keeps the player's reaction collection in step on both sides. The state lists emoji and phrase
 * keys apart, with unlocked and unwatched keys in lists of their own; the server announces unlocks
 * and watched marks, and the client reports a reaction as watched.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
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

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetReactionWatched(string reactionKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetReactionWatched(string reactionKey);
    }
}

public sealed class ServerContext
{
    public required List<string> allEmojiKeys;
    public required List<string> allPhraseKeys;
    /// <summary>
    /// UnlockReaction passes a key without its kind, which has to be looked up in the two lists
    /// above.
    /// </summary>
    public required List<string> unlockedReactionKeys;
    public required List<string> unwatchedReactionKeys;
}
