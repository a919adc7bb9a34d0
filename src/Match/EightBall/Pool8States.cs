namespace Client.Core;

public enum Pool8States
{
    Prepare = 0,

    /// <summary>The table stands; whoever entered the match lets it begin.</summary>
    WaitAllowedStartMatchCycle = 1,
    StartMatchCycleAllowed = 2,

    /// <summary>A participant aims.</summary>
    Control = 3,
    Simulation = 4,

    /// <summary>The turn passes to the other participant.</summary>
    Changing = 5,
    WinnerCongrats = 6,
    Results = 7,
}
