/*
 * Hands out ids by counting up from 0, separately for each instance.
 */
namespace Billiard.Physics.Results;

public sealed class EventIdGenerator
{
    private long _nextId;

    public long GetId() => _nextId++;
}
