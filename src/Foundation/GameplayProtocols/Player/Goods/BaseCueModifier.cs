/*
 * Fixes the modified amount to int, the type of a cue good's count.
 */
namespace Common.GameplayProtocols.Player.Goods;

public abstract class BaseCueModifier : Modifier<int>;
