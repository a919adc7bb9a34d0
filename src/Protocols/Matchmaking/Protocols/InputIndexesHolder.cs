/*
 * Keeps the last input index of pull, ball drag, cue rotation and spin separately.
 */
using Common.DataTypes.CommandInputIndex;

namespace Common.Matchmaking.Protocols.InputIndexesHolder;

public sealed class ServerContext
{
    public InputIndex pullValueLastIndex;
    public InputIndex ballDragLastIndex;
    public InputIndex rotateCueLastIndex;
    public InputIndex spinPositionLastIndex;
}
