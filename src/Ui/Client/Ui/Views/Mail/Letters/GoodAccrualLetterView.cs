/*
 * Describes a letter that brings goods and whether they were taken.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Mail.Letters;

public class GoodAccrualLetterView : BaseLetterView
{
    public string message;
    public BaseGoodView[] goodViews;
    public bool goodConsumed;
}
