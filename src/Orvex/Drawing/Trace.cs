using System.Numerics;

namespace Orvex;

/// What is remembered from frame to frame of something drawn, to tell where the screen has changed.
internal sealed class Trace
{
    /// Counts its pictures: a step drawn from an older one is out of date.
    public int version;

    /// Where its origin was on the screen when it was last drawn.
    public Vector2? origin;

    /// For whoever compares two frames: its step in the older one, and when that was noted.
    public int place;
    public int placeNote;
    public int seenNote;
}
