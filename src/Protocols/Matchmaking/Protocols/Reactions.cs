/*
 * Lets a participant show a reaction in a match: ServerContext lists the usable emoji and phrase
 * keys, and ShowReaction sends one.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.Matchmaking.Protocols.Reactions;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation ShowReaction(int participantIndex, string reactionKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// Gets a bare key, which does not say whether it is an emoji or a phrase.
        /// </summary>
        IEnumerator ShowReaction(int participantIndex, string reactionKey);
    }
}

public sealed class ServerContext
{
    public required string[] emojiKeys;
    public required string[] phraseKeys;
}
