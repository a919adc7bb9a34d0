/*
 * Marks a granted reaction as a phrase; all its data is inherited.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PhraseAppliedGood : ReactionAppliedGood;
