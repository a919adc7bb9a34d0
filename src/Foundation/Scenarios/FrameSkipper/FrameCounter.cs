namespace Common.Scenarios.FrameSkipper;

/// <summary>The number of the running frame, set by the engine when a frame begins.</summary>
public static class FrameCounter
{
    // One engine a thread, so that tests can run side by side.
    [ThreadStatic]
    public static int current;
}
