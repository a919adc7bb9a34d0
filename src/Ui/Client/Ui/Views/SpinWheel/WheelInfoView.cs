/*
 * Carries the goods and the title keys for a wheel's information.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.SpinWheel;

public class WheelInfoView
{
    public string infoTitleKey;
    public string infoGoodsTitleKey;
    public BaseGoodView[] goodViews;
}
