/*
 * Describes a booster as a good, with a separate icon for the roulette and details that hold its
 * buffs.
 */
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Orvex;

namespace Client.Ui.Views.Goods;

public class CoreParametersBoosterGoodView : BaseGoodView
{
    public string boosterKey;
    public string boosterName;
    public Sprite boosterIcon;
    public Sprite rouletteBoosterIcon;
    public Gradient cardBackgroundGradient;
    public int count;
    public BoosterDetailsView details;
}
