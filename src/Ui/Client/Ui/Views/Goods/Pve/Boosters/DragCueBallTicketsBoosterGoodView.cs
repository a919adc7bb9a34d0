/*
 * Describes drag cue ball tickets on offer by icon and amount.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Pve.Boosters;

public class DragCueBallTicketsBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public int amount;
}
