/*
 * Models what applying an event result returned as one of three subclasses; only participation
 * carries data, so test the type first.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.VipBrawl.Facade;

public abstract class BaseEventResult;

public sealed class ParticipatedResult : BaseEventResult
{
    public long placeNumber;
    public long winsCount;
    /// <summary>
    /// Null when the result brings no crown.
    /// </summary>
    public VipBrawlCrownAppliedGood? crownAppliedGood;
}

public sealed class NotParticipatedResult : BaseEventResult;

public sealed class OverdueParticipatedResult : BaseEventResult;
