/*
 * Describes a reactions pack by its icon, without listing its reactions.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Reaction;

public class ReactionsPackGoodView : BaseGoodView
{
    public Sprite packIcon;
}
