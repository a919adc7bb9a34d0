/*
 * Holds up to three tooltips, each pointing at a stage by index. The premium and first unclaimed
 * ones may be null; the premium one is the only kind without a title.
 */
namespace Client.Ui.Views.Seasons;

public class NavigationToolTipsView
{
    public NextPremiumToolTip? nextPremiumToolTip;
    public FirstUnclaimedToolTip? firstUnclaimedToolTip;
    public LastUnlockedToolTip lastUnlockedToolTip;

    public abstract class BaseToolTip
    {
        public int targetStageIndex;
    }

    public abstract class TitledToolTip : BaseToolTip
    {
        public string title;
    }

    public class NextPremiumToolTip : BaseToolTip;

    public class FirstUnclaimedToolTip : TitledToolTip;

    public class LastUnlockedToolTip : TitledToolTip;
}
