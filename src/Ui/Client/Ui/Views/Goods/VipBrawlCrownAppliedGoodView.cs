/*
 * Describes a granted crown by name and a prefab, not a sprite.
 */
using Orvex;

namespace Client.Ui.Views.Goods;

public class VipBrawlCrownAppliedGoodView : BaseAppliedGoodView
{
    public SceneObject iconPrefab;
    public string name;
}
