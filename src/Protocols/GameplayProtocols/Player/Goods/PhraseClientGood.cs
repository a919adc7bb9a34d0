/*
 * Marks an offered reaction as a phrase; the inherited key says which.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PhraseClientGood : ReactionClientGood;
