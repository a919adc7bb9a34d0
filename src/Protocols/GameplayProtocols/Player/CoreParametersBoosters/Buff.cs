/*
 * Joins a level to a set of effects, which share that level when their values are looked up.
 */
namespace Common.GameplayProtocols.Player.CoreParametersBoosters;

public sealed class Buff
{
    public required string buffKey;
    public int levelIndex;
    public required BaseEffect[] effects;
}
