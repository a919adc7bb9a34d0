/*
 * Bundles effects that the booster walks through in array order.
 */
namespace Common.Core.Pool8Match.Boosters;

public sealed class Pool8MatchBuff(Pool8MatchBuffEffect[] effects)
{
    public IReadOnlyList<Pool8MatchBuffEffect> effects { get; } = effects;
}
