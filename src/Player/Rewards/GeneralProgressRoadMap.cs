using Common.GameplayProtocols.Player.GeneralProgressRoadMap;

namespace Client.Player.GeneralProgressRoadMap;

/// <summary>How far the player has seen the trophy road filled.</summary>
public interface IModel
{
    int lastShownPoints { get; }
    int lastShownMaxProgress { get; }
}

public interface IController
{
    /// <summary>Reads back at once.</summary>
    void SetLastShownPoints(int currentPoints, int maxProgressPoints);
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : IModel, IController
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public int lastShownPoints => state.lastShownPoints;
    public int lastShownMaxProgress => state.lastShownMaxProgress;

    public void SetLastShownPoints(int currentPoints, int maxProgressPoints)
    {
        if (currentPoints != lastShownPoints)
            _server.UpdateLastShownPoints(state.lastShownPoints = currentPoints);
        if (maxProgressPoints != lastShownMaxProgress)
            _server.UpdateLastShownMaxProgressPoints(state.lastShownMaxProgress = maxProgressPoints);
    }
}
