namespace Common.Core.Pool8Match.Participant.WatchedEmptyCueChargesNotificationRepository;

public interface IModel
{
    bool IsWatched();
}

public interface IController
{
    void SetWatched();
}

/// <summary>The notice that the cue is empty comes once in a match.</summary>
public sealed class ParticipantComponent : IModel, IController
{
    private bool _notificationWatched;

    public bool IsWatched() => _notificationWatched;

    public void SetWatched() => _notificationWatched = !_notificationWatched
        ? true
        : throw new InvalidOperationException("notification already watched");
}
