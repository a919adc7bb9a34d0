/*
 * Carries one booster, the packs it is sold in and the background of its slot.
 */
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Orvex;

namespace Client.Ui.Views.Shop.CoreParametersBoosters;

public class BoosterSaleView
{
    public BoosterView boosterView;
    public BoosterPackView[] packViews;
    public Gradient shopSlotBackgroundGradient;
}
