using Common.GameplayProtocols.Player.LeaguesPerks;

namespace Client.Player.LeaguesPerks;

public interface IModel
{
    /// <param name="levelIndex">The index of a league.</param>
    BasePerk[] GetLevelPerks(int levelIndex);
}

public interface IEvents
{
    event Action<int>? onLevelIndexChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
{
    public event Action<int>? onLevelIndexChanged;

    public BasePerk[] GetLevelPerks(int levelIndex) => state.levels[levelIndex].perks;

    void IClient.IReceiver.ChangeLeaguePerksLevelIndex(int perksLevelIndex)
    {
        state.levelIndex = perksLevelIndex;
        onLevelIndexChanged?.Invoke(perksLevelIndex);
    }
}
