/*
 * Holds the tooltips that point at stages of the cues collection, each aimed by a stage index; two
 * of the three concrete kinds also carry a title.
 */
namespace Client.Ui.Views.Rewards.CuesCollectionProgression;

public class StagesNavigationView
{
    public BaseToolTip[] sortedToolTips;

    public abstract class BaseToolTip
    {
        public int targetStageIndex;
    }

    public abstract class BaseTitledToolTip : BaseToolTip
    {
        public string titleText;
    }

    public class FirstUnclaimedToolTip : BaseTitledToolTip;

    public class LastUnlockedToolTip : BaseTitledToolTip;

    public class FirstLockedRankToolTip : BaseToolTip;
}
