namespace Client.PvpClubMatch.CommandsTimer;

public interface ICommandsTimer
{
    DateTime fixedUtcNow { get; }
    void SetLag(bool lagEnabled);
}

/// <summary>The server's time. While the opponent plays it runs late, so that their inputs are here before they are due.</summary>
internal sealed class Component(Player.Timer.IModel playerTimer) : ICommandsTimer
{
    private static readonly TimeSpan _lag = TimeSpan.FromSeconds(1);

    private bool _lagEnabled;

    public DateTime fixedUtcNow => _lagEnabled ? playerTimer.utcNow - _lag : playerTimer.utcNow;

    public void SetLag(bool lagEnabled) => _lagEnabled = lagEnabled;
}
