/*
 * Holds the reaction keys placed in emoji and phrase slots, by position.
 */
namespace Common.GameplayProtocols.Player.ReactionsDeck;

public sealed class ServerContext
{
    public required List<string> emojiSlots;
    public required List<string> phraseSlots;
}
