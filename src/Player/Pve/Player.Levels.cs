namespace Client.Player;

public partial interface IPlayer
{
    Pve.EpisodeMatchLobby.IController pveEpisodeMatchLobbyController { get; }
    Pve.EpisodeMatch.IModel pveEpisodeMatchModel { get; }
    Pve.EpisodeMatch.IController pveEpisodeMatchController { get; }
    Pve.EpisodeMatch.IEvents pveEpisodeMatchEvents { get; }
    Pve.CoreTransmitter.IController pveCoreTransmitterController { get; }
}

partial class Player
{
    private readonly Pve.EpisodeMatchLobby.PlayerComponent _pveEpisodeMatchLobby;
    private readonly Pve.EpisodeMatch.PlayerComponent _pveEpisodeMatch;
    private readonly Pve.CoreTransmitter.PlayerComponent _pveCoreTransmitter;

    public Pve.EpisodeMatchLobby.IController pveEpisodeMatchLobbyController => _pveEpisodeMatchLobby;
    public Pve.EpisodeMatch.IModel pveEpisodeMatchModel => _pveEpisodeMatch;
    public Pve.EpisodeMatch.IController pveEpisodeMatchController => _pveEpisodeMatch;
    public Pve.EpisodeMatch.IEvents pveEpisodeMatchEvents => _pveEpisodeMatch;
    public Pve.CoreTransmitter.IController pveCoreTransmitterController => _pveCoreTransmitter;
}
