/*
 * Hands out the cue deck it was constructed with, the same reference on each read.
 */
namespace Common.Core.Pool8Match.Participant.CueDeck;

public sealed class ParticipantComponent(Context.Participant.CueDeck cueDeck) : IModel
{
    public Context.Participant.CueDeck context => cueDeck;
}
