/*
 * Describes a cue by its rarity and the condition under which it drops.
 */
using Common.DataTypes;

namespace Common.GameplayProtocols.Player.CuesCollection;

public sealed class CueServerContext
{
    public CueRarity rarity;
    public required DropCondition dropCondition;
}
