/*
 * Lists reaction keys as plain strings: emoji and phrases apart, then the unlocked and unwatched
 * ones.
 */
namespace Common.GameplayProtocols.Player.ReactionsCollection;

public sealed class ServerContext
{
    public required List<string> allEmojiKeys;
    public required List<string> allPhraseKeys;
    public required List<string> unlockedReactionKeys;
    public required List<string> unwatchedReactionKeys;
}
