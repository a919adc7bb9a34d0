using Client.Player;
using Client.Player.Pve.Boosters;
using Common.DataTypes.Pve;
using Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby;
using static Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby.MatchRequest;

namespace Client.DataModels.Pve.EpisodeMatchLobby;

public sealed class BoosterFormInput(Booster booster)
{
    public bool ticketsSelected { get; set; }

    public BoosterState GetState() =>
        booster.activityModel.isLocked ? BoosterState.TicketsNotSelected
        : booster.freePeriodModel.timerActive ? BoosterState.FreePeriodSelected
        : ticketsSelected ? BoosterState.TicketsSelected
        : BoosterState.TicketsNotSelected;
}

public sealed class EntryFeeFormInput(IPlayer player)
{
    public bool adFreeRequested { get; set; }

    public EntryFee GetEntryFee() =>
        player.pveEnergyFreePeriodModel.timerActive ? EntryFee.EnergyFreePeriod
        : adFreeRequested && player.pveMatchFreeAdEntryModel.isReady ? EntryFee.AdFree
        : EntryFee.EnergyTickets;
}

/// <summary>The player's choices during one visit to a level's lobby. What is free is always chosen.</summary>
public sealed class MatchRequestForm(IPlayer player)
{
    public IReadOnlyDictionary<PveMetaBoosterType, BoosterFormInput> boosters { get; } =
        player.pveBoosters.ToDictionary(booster => booster.Key, booster => new BoosterFormInput(booster.Value));

    public EntryFeeFormInput entryFee { get; } = new(player);

    public MatchRequest CreateRequest() => new()
    {
        episodeKey = player.pveEpisodesProgressModel.currentEpisodeKey,
        episodeLevelIndex = player.pveEpisodesProgressModel.currentEpisodeLevelIndex,
        boosters = boosters.ToDictionary(input => input.Key, input => input.Value.GetState()),
        entryFee = entryFee.GetEntryFee()
    };
}
