/*
 * Pairs one loot box description with the number of boxes offered.
 */
namespace Client.Ui.Views.Goods;

public class LootBoxPackGoodView : BaseGoodView
{
    public int count;
    public LootBoxGoodView lootBoxGoodView;
}
