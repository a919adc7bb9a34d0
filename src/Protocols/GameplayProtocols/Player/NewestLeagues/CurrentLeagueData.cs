namespace Common.GameplayProtocols.Player.NewestLeagues;

public sealed class CurrentLeagueData : BaseLeagueData
{
    /// <summary>None while the player is among the members.</summary>
    public PlayerData? notOnBoardPlayerData;

    public long currentPlayerId;

    public sealed class PlayerData
    {
        public long placeNumber;
        public long points;
    }
}
