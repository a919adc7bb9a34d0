/*
 * Holds the participants' turns in one list, which starts empty, not null.
 */
namespace Client.Core;

public class ParticipantMovesHistory
{
    public List<ParticipantMove> moves = [];
}
