/*
 * Describes an amount of event tokens on offer, with texts for a tooltip.
 */
using Orvex;

namespace Client.Ui.Views.Goods;

public class EventsTokenGoodView : BaseGoodView
{
    public string tokenTitle;
    public string tooltipTitle;
    public string tooltipDescription;
    public long count;
    public Sprite goodIconSprite;
}
