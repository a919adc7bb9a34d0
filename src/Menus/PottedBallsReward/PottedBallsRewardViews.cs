namespace Client.Ui.Views.PottedBallsReward;

public abstract class BaseView
{
    public string lootBoxKey;
}

public class CollectingPottedBallsView : BaseView
{
    public int pottedBallsCount;
    public int requiredBallsCount;
}

public class ConsumeAvailableView : BaseView;

public class WaitUntilRefreshView : BaseView
{
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
}
