/*
 * Replaces the cue's force, spin, bounce and accuracy values as one set, so none is left out of
 * step.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class SetCueParameters : BaseReliableCommand
{
    public uint rawForce;
    public uint force;
    public uint spin;
    public uint bounce;
    public uint accuracy;
    public uint accuracyPredictCoefficient;
    public uint bouncePredictCoefficient;
}
