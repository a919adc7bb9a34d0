/*
 * Carries the soft currency balance before and after a grant, plus modifiers.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Client.Ui.Views.Goods;

public class SoftCurrencyAppliedGoodView : BaseAppliedGoodView
{
    public long previousAmount;
    public long newAmount;
    public BaseCurrencyModifier[] modifiers;
}
