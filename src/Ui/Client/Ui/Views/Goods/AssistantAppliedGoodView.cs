/*
 * Describes a granted assistant with its ability, but without a key.
 */
using Orvex;

namespace Client.Ui.Views.Goods;

public class AssistantAppliedGoodView : BaseAppliedGoodView
{
    public Sprite icon;
    public string name;
    public string abilityDescription;
    public Sprite abilityIcon;
}
