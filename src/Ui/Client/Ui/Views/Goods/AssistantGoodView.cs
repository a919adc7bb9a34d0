/*
 * Identifies an assistant by key; the applied view describes the ability.
 */
using Orvex;

namespace Client.Ui.Views.Goods;

public class AssistantGoodView : BaseGoodView
{
    public string key;
    public Sprite icon;
    public string name;
}
