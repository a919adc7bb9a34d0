/*
 * Reports a cue grant with counts before and after, its modifiers and any compensation.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class CueAppliedGood : CompensationableAppliedGood
{
    public required string cueKey;
    public int previousCount;
    public int newCount;
    public bool isNew;
    public required BaseCueModifier[] modifiers;
}
