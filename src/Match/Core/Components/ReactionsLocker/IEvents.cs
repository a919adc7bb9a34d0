/*
 * Hands listeners the lock value that was just set.
 */
namespace Common.Core.Components.ReactionsLocker;

public interface IEvents
{
    event Action<bool>? onReactionsLockedChanged;
}
