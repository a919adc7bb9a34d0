/*
 * Describes random core parameter boosters by preset key and count, with three separate icons.
 */
using Orvex;

namespace Client.Ui.Views.Goods;

public class RandomCoreParametersBoosterGoodView : BaseGoodView
{
    public string boosterPresetKey;
    public Sprite smallBoosterIcon;
    public Sprite bigBoosterIcon;
    public Sprite rouletteBoosterIcon;
    public int count;
}
