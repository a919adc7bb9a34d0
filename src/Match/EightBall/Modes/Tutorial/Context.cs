/*
 * Holds the tutorial's cue, which adds two background gradients to what TableCue carries.
 */
using Orvex;

namespace Common.Core.Tutorial;

public class Context
{
    public Cue cue = null!;

    public sealed class Cue : TableCue
    {
        public Gradient bodyBackgroundGradient = null!;
        public Gradient levelBackgroundGradient = null!;
    }
}
