/*
 * Locks or unlocks reactions through a single flag.
 */
namespace Common.Core.Components.ReactionsLocker;

public interface IController
{
    void SetReactionsLocked(bool locked);
}
