/*
 * Holds the cue that a level is played with.
 */
namespace Common.Core.Pve;

public class Context
{
    public Cue cue = null!;

    public sealed class Cue : TableCue;
}
