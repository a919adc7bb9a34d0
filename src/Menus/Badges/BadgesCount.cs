namespace Client.Ui.Views.Badges;

/// <summary>How much news a button, a tab or an entry announces.</summary>
public record struct BadgesCount
{
    public int primaryNotificationsCount;
    public int secondaryNotificationsCount;

    public static BadgesCount operator +(BadgesCount left, BadgesCount right) => new()
    {
        primaryNotificationsCount = left.primaryNotificationsCount + right.primaryNotificationsCount,
        secondaryNotificationsCount = left.secondaryNotificationsCount + right.secondaryNotificationsCount,
    };
}
