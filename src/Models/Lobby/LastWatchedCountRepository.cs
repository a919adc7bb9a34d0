namespace Client.DataModels.LobbyTopPanel;

/// <summary>The number that a counter of the top panel last showed; it counts on from there.</summary>
public sealed class LastWatchedCountRepository(long count)
{
    public long count { get; private set; } = count;

    public void Set(long value) => count = value;
}
