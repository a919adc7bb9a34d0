/*
 * Holds the cue that a bull's-eye table is played with.
 */
namespace Common.Core.BullsEye;

public class Context
{
    public Cue cue = null!;

    public sealed class Cue : TableCue;
}
