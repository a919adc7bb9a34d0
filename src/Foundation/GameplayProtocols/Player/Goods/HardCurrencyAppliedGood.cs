/*
 * Reports a hard currency grant as the amounts before and after it.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class HardCurrencyAppliedGood : IAppliedGood
{
    public long previousAmount;
    public long newAmount;
    public required BaseCurrencyModifier[] modifiers;
}
