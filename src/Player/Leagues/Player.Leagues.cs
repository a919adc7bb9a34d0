namespace Client.Player;

public partial interface IPlayer
{
    NewestLeagues.IModel newestLeaguesModel { get; }
    NewestLeagues.IController newestLeaguesController { get; }
    NewestLeagues.IEvents newestLeaguesEvents { get; }
    NewestLeagues.ILeaderboard newestLeaguesLeaderboard { get; }
    LeaguesPerks.IModel leaguesPerksModel { get; }
}

partial class Player
{
    private readonly NewestLeagues.PlayerComponent _newestLeagues;
    private readonly LeaguesPerks.PlayerComponent _leaguesPerks;

    public NewestLeagues.IModel newestLeaguesModel => _newestLeagues;
    public NewestLeagues.IController newestLeaguesController => _newestLeagues;
    public NewestLeagues.IEvents newestLeaguesEvents => _newestLeagues;
    public NewestLeagues.ILeaderboard newestLeaguesLeaderboard => _newestLeagues;
    public LeaguesPerks.IModel leaguesPerksModel => _leaguesPerks;
}
