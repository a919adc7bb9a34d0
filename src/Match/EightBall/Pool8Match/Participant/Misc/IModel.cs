/*
 * Read access to the MatchPlayer that a participant was built with.
 */
using Client.Core;

namespace Common.Core.Pool8Match.Participant.Misc;

public interface IModel
{
    MatchPlayer matchPlayer { get; }
}
