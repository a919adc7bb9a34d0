/*
 * Switches one booster effect, found by key, for the participant at the given index.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class SetCoreParametersBoosterEffectActiveCommand : BaseReliableCommand
{
    public required string effectKey;
    public bool isActive;
    public int participantIndex;
}
