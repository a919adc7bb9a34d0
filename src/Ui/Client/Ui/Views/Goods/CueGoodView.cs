/*
 * Describes cues offered as a good: which cue, how many and its rank bonuses.
 */
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Rewards.CuesCollectionProgression;

namespace Client.Ui.Views.Goods;

public class CueGoodView : BaseGoodView
{
    public string name;
    public int count;
    public Cue cue;
    public RankBonusesView rankBonusesView;
}
