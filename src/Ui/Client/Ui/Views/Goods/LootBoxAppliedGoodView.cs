/*
 * Describes one granted loot box by name, icon and club index.
 */
using Orvex;

namespace Client.Ui.Views.Goods;

public class LootBoxAppliedGoodView : BaseAppliedGoodView
{
    public string name;
    public Sprite icon;
    public int clubIndex;
}
