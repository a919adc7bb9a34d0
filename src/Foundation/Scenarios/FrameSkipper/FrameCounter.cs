namespace Common.Scenarios.FrameSkipper;

/// <summary>Counts the frames of a thread's engine, which moves it on when a frame begins.</summary>
public static class FrameCounter
{
    [ThreadStatic]
    public static int current;
}
