/*
 * Tracks which reactions a player has unlocked and which are still unwatched. Reads go straight to
 * the lists in the shared ServerContext, and SetReactionWatched only sends a request to the
 * server. The lists change when the server calls back through IClient.IReceiver, whose methods
 * update the state first and then raise the matching event.
 */
using Common.GameplayProtocols.Player.ReactionsCollection;

namespace Client.Player.ReactionsCollection;

public interface IModel
{
    IReadOnlyList<string> allEmojiKeys { get; }
    IReadOnlyList<string> allPhraseKeys { get; }
    IReadOnlyList<string> unlockedReactionKeys { get; }
    IReadOnlyList<string> unwatchedReactionKeys { get; }

    bool IsEmoji(string reactionKey) => allEmojiKeys.Contains(reactionKey);
    bool IsPhrase(string reactionKey) => allPhraseKeys.Contains(reactionKey);
    bool IsUnlocked(string reactionKey) => unlockedReactionKeys.Contains(reactionKey);
    bool IsUnwatched(string reactionKey) => unwatchedReactionKeys.Contains(reactionKey);
}

public interface IController
{
    IAsyncOperation SetReactionWatched(string reactionKey);
}

public interface IEvents
{
    event Action<string>? onReactionUnlocked;
    event Action<string>? onReactionWatched;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<string>? onReactionUnlocked;
    public event Action<string>? onReactionWatched;

    public IReadOnlyList<string> allEmojiKeys => state.allEmojiKeys;
    public IReadOnlyList<string> allPhraseKeys => state.allPhraseKeys;
    public IReadOnlyList<string> unlockedReactionKeys => state.unlockedReactionKeys;
    public IReadOnlyList<string> unwatchedReactionKeys => state.unwatchedReactionKeys;

    /// <summary>
    /// Nothing changes here yet: the key leaves unwatchedReactionKeys when the receiver method of
    /// the same name is called.
    /// </summary>
    public IAsyncOperation SetReactionWatched(string reactionKey) => _server.SetReactionWatched(reactionKey);

    void IClient.IReceiver.UnlockReaction(string reactionKey)
    {
        // Both lists are filled before the event, so a handler that asks IsUnlocked or IsUnwatched
        // gets true for the new key.
        state.unlockedReactionKeys.Add(reactionKey);
        state.unwatchedReactionKeys.Add(reactionKey);
        onReactionUnlocked?.Invoke(reactionKey);
    }

    void IClient.IReceiver.SetReactionWatched(string reactionKey)
    {
        // Remove does nothing for an absent key, and the event is raised all the same.
        state.unwatchedReactionKeys.Remove(reactionKey);
        onReactionWatched?.Invoke(reactionKey);
    }
}
