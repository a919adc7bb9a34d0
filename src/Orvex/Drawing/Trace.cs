using System.Numerics;

namespace Orvex;

/// <summary>What is remembered from frame to frame of something drawn, to tell where the screen has changed.</summary>
internal sealed class Trace
{
    /// <summary>Counts its pictures: a step drawn from an older one is out of date.</summary>
    public int version;

    /// <summary>Where its origin was on the screen when it was last drawn.</summary>
    public Vector2? origin;

    /// <summary>How much larger than usual it was when it was last drawn, and for which such size its pictures were recorded.</summary>
    public float size;
    public float zoom = 1;

    /// <summary>For how many drawings its size has been the same.</summary>
    public int stillFrames;

    /// <summary>For whoever compares two frames: its step in the older one, and when that was noted.</summary>
    public int place;
    public int placeNote;
    public int seenNote;
}
