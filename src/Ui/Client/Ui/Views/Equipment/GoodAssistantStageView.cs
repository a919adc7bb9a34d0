/*
 * Adds a good to an assistant stage's state and point threshold.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Equipment;

public class GoodAssistantStageView : BaseAssistantStageView
{
    public BaseGoodView goodView;
}
