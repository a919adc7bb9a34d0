/*
 * Lets the player put reactions into numbered slots. Emoji and phrases have separate slot lists
 * and separate calls, so the same slotIndex means a different place in each.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ReactionsDeck;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SelectEmoji(int slotIndex, string reactionKey);
        IAsyncOperation SelectPhrase(int slotIndex, string reactionKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SelectEmoji(int slotIndex, string reactionKey);
        IEnumerator SelectPhrase(int slotIndex, string reactionKey);
    }
}

public sealed class ServerContext
{
    public required List<string> emojiSlots;
    public required List<string> phraseSlots;
}
