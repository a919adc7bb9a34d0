/*
 * Gives a granted emoji its own type on top of ReactionAppliedGood.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class EmojiAppliedGood : ReactionAppliedGood;
