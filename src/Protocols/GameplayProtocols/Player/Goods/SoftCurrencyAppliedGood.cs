/*
 * Reports the balance before and after, with the modifiers that explain the grant.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class SoftCurrencyAppliedGood : IAppliedGood
{
    public long previousAmount;
    public long newAmount;
    public required BaseCurrencyModifier[] modifiers;
}
