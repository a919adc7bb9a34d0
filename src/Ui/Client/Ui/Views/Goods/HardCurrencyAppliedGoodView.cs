/*
 * Carries the hard currency balance before and after a grant, plus modifiers.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Client.Ui.Views.Goods;

public class HardCurrencyAppliedGoodView : BaseAppliedGoodView
{
    public long previousAmount;
    public long newAmount;
    public BaseCurrencyModifier[] modifiers;
}
