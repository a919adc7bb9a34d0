/*
 * Marks the notice as watched; a second call throws.
 */
namespace Common.Core.Pool8Match.Participant.WatchedEmptyCueChargesNotificationRepository;

public interface IController
{
    void SetWatched();
}
