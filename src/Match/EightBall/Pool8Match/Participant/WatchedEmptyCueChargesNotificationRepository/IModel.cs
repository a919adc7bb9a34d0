/*
 * Tells whether the empty cue notice has been watched in this match.
 */
namespace Common.Core.Pool8Match.Participant.WatchedEmptyCueChargesNotificationRepository;

public interface IModel
{
    bool IsWatched();
}
