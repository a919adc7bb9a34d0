/*
 * Fixes the modified amount to long, the type that experience has in AccountProgressAppliedGood.
 */
namespace Common.GameplayProtocols.Player.Goods;

public abstract class BaseAccountProgressModifier : Modifier<long>;
