/*
 * Describes a granted pack of loot boxes by name, icon and count.
 */
using Orvex;

namespace Client.Ui.Views.Goods;

public class LootBoxPackAppliedGoodView : BaseAppliedGoodView
{
    public string name;
    public Sprite icon;
    public int count;
}
