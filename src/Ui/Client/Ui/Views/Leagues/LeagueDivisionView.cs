namespace Client.Ui.Views.Leagues;

public class LeagueDivisionView
{
    public LeagueMembersView leagueMembersView;
    public IDynamicDataProvider<TimeSpan>? timeProvider;

    /// <summary>Null in the top league.</summary>
    public string? upLeagueName;

    /// <summary>Null in the lowest league.</summary>
    public string? downLeagueName;

    /// <summary>With so many points a player moves up whatever the place; null in a league without that rule.</summary>
    public long? pointsToForceUp;

    public LeagueRewardView[] rewardsByPlace;
}
