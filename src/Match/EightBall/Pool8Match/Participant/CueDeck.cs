/*
 * Exposes a participant's cue deck for reading; the component hands out the context object that it
 * was constructed with.
 */
namespace Common.Core.Pool8Match.Participant.CueDeck;

public interface IModel
{
    Context.Participant.CueDeck context { get; }
}

public sealed class ParticipantComponent(Context.Participant.CueDeck cueDeck) : IModel
{
    public Context.Participant.CueDeck context => cueDeck;
}
