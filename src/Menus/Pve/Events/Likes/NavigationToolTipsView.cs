/*
 * Describes up to two titled tooltips that point at stages by index; the one for the first
 * unclaimed reward may be null.
 */
namespace Client.Ui.Views.Pve.Likes;

public class NavigationToolTipsView
{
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

    public class FirstUnclaimedToolTip : TitledToolTip;

    public class LastUnlockedToolTip : TitledToolTip;
}
