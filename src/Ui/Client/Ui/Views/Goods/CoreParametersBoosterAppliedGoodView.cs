/*
 * Describes a granted booster with its counts before and after: 2 and 5 mean a gain of 3.
 */
using Common.DataTypes;
using Orvex;

namespace Client.Ui.Views.Goods;

public class CoreParametersBoosterAppliedGoodView : BaseAppliedGoodView
{
    public string boosterName;
    public Sprite boosterIcon;
    public BoosterRarity boosterRarity;
    public Gradient cardBackgroundGradient;
    public int previousCount;
    public int newCount;
}
