/*
 * Carries the player's choices for one match: the episode and level, how each listed booster is
 * covered, and how the entry is paid.
 */
using Common.DataTypes.Pve;

namespace Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby;

public sealed class MatchRequest
{
    public required string episodeKey;
    public int episodeLevelIndex;
    public required Dictionary<PveMetaBoosterType, BoosterState> boosters;
    /// <summary>
    /// Not required, so an initializer that leaves it out sends EnergyTickets, the zero value.
    /// </summary>
    public EntryFee entryFee;

    public enum BoosterState
    {
        TicketsSelected = 0,
        TicketsNotSelected = 1,
        FreePeriodSelected = 2,
    }

    public enum EntryFee
    {
        EnergyTickets = 0,
        EnergyFreePeriod = 1,
        AdFree = 2,
    }
}
