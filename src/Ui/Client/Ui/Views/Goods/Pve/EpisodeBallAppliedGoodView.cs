/*
 * Identifies a granted episode ball by key and supplies its picture.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Pve;

public class EpisodeBallAppliedGoodView : BaseAppliedGoodView
{
    public string ballKey;
    public Sprite image;
}
