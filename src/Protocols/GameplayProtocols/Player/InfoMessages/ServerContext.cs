/*
 * Holds the player's messages by id, each with its content, lifetime and watched flag.
 */
namespace Common.GameplayProtocols.Player.InfoMessages;

public sealed class ServerContext
{
    public required Dictionary<string, Message> messages;

    public sealed class Message
    {
        public required IContent content;
        public DateTime creationUtc;
        public DateTime expirationUtc;
        public bool isWatched;

        /// <summary>
        /// An empty marker: readers tell a key to look up from finished text by type.
        /// </summary>
        public interface IContent;

        public sealed class LocalizationKey : IContent
        {
            public required string key;
        }

        public sealed class PlainText : IContent
        {
            public required string text;
        }
    }
}
