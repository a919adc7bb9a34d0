/*
 * Describes cues on offer by rarity and count, naming no cue.
 */
using Common.DataTypes;

namespace Client.Ui.Views.Goods;

public class RandomCueGoodView : BaseGoodView
{
    public CueRarity rarity;
    public int count;
}
