namespace Client.Ui.Views.Pve.Boosters;

public class BallRemovalFreePeriodBoosterView
{
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
}

public class BallRemovalTicketsBoosterView
{
    public int amount;
}

public class ExtraAccuracyFreePeriodBoosterView
{
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
}

public class ExtraAccuracyTicketsBoosterView
{
    public int amount;
}

public class ExtraHitsFreePeriodBoosterView
{
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
}

public class ExtraHitsTicketsBoosterView
{
    public int amount;
}
