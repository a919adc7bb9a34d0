/*
 * Keeps the MatchPlayer that a participant was built with, fixed at construction.
 */
using Client.Core;

namespace Common.Core.Pool8Match.Participant.Misc;

public interface IModel
{
    MatchPlayer matchPlayer { get; }
}

public sealed class ParticipantComponent(MatchPlayer matchPlayer) : IModel
{
    public MatchPlayer matchPlayer { get; } = matchPlayer;
}
