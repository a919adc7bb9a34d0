namespace Client.PlayerEventActions.LobbyActionsMode;

/// <summary>Which of the queued actions the lobby shows now.</summary>
public enum ActionsMode
{
    Login = 0,
    AfterClubMatch = 1,
    Reactive = 2,
}

public interface IModel
{
    ActionsMode mode { get; }
}

public interface IController
{
    void ForceDefaultMode();

    /// <summary>One more offer was shown since the match.</summary>
    void AddAfterClubMatchUsage();

    /// <summary>What is being shown has lost its cause meanwhile, and won't count.</summary>
    void SkipAfterClubMatchUsage();
}

public sealed class Component : IModel, IController
{
    private const ActionsMode DefaultMode = ActionsMode.Reactive;

    private readonly int _afterClubMatchActionsLimit;
    private int _afterClubMatchUsages;

    public Component(Reminder.MatchResultObserver.IEvents matchResultObserver, int afterClubMatchActionsLimit)
    {
        _afterClubMatchActionsLimit = afterClubMatchActionsLimit;
        matchResultObserver.onMatchResultDiscarded += ForceDefaultMode;
        matchResultObserver.onClubMatchResultApplied += OnResultApplied;
        matchResultObserver.onMatchmakingResultApplied += OnResultApplied;
    }

    public ActionsMode mode { get; private set; } = ActionsMode.Login;

    public void ForceDefaultMode() => mode = DefaultMode;

    public void AddAfterClubMatchUsage()
    {
        if (++_afterClubMatchUsages >= _afterClubMatchActionsLimit)
            ForceDefaultMode();
    }

    public void SkipAfterClubMatchUsage() => _afterClubMatchUsages--;

    private void OnResultApplied(bool isWin) => (mode, _afterClubMatchUsages) = (ActionsMode.AfterClubMatch, 0);
}
