/*
 * Carries an event token balance before and after a grant, with its icons.
 */
using Orvex;

namespace Client.Ui.Views.Goods;

public class EventsTokenAppliedGoodView : BaseAppliedGoodView
{
    public string tokenTitle;
    public long previousAmount;
    public long newAmount;
    public Sprite goodIconSprite;
    public Sprite tokenIconSprite;
}
