/*
 * Fixes the modified amount to long, the type of the currency amounts.
 */
namespace Common.GameplayProtocols.Player.Goods;

public abstract class BaseCurrencyModifier : Modifier<long>;
