/*
 * Lists the emoji and phrase keys of the reactions.
 */
namespace Common.Matchmaking.Protocols.Reactions;

public sealed class ServerContext
{
    public required string[] emojiKeys;
    public required string[] phraseKeys;
}
