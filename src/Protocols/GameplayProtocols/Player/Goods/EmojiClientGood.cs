/*
 * Gives an offered emoji its own type on top of ReactionClientGood.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class EmojiClientGood : ReactionClientGood;
