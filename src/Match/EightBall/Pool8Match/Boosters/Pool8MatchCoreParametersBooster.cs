namespace Common.Core.Pool8Match.Boosters;

/// <summary>Raises a cue's parameters. The effects on one parameter add up like interest.</summary>
public sealed class Pool8MatchCoreParametersBooster(Pool8MatchBuff[] buffs)
{
    public IReadOnlyList<Pool8MatchBuff> buffs { get; } = buffs;
}
