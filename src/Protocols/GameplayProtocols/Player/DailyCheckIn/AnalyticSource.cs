namespace Common.GameplayProtocols.Player.DailyCheckIn;

/// <summary>Where the player collected a reward.</summary>
public enum AnalyticSource
{
    RewardsScreen = 0,
    Popup = 1,
}
