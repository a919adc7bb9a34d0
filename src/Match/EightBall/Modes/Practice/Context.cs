/*
 * Holds the cue that a practice table is played with.
 */
namespace Common.Core.Practice;

public class Context
{
    public Cue cue = null!;

    public sealed class Cue : TableCue;
}
