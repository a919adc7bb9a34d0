/*
 * Read access to a participant's cue deck; it offers no way to replace it.
 */
namespace Common.Core.Pool8Match.Participant.CueDeck;

public interface IModel
{
    Context.Participant.CueDeck context { get; }
}
