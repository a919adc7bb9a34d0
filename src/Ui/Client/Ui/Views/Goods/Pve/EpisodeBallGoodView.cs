/*
 * Identifies an episode ball on offer by key, with its picture.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Pve;

public class EpisodeBallGoodView : BaseGoodView
{
    public string ballKey;
    public Sprite image;
}
