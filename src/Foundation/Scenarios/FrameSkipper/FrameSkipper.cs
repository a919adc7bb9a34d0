using System.Collections;

namespace Common.Scenarios.FrameSkipper;

/// <summary>Makes each pass of a loop last at least one frame, and no longer than its own work.</summary>
public class RememberedFrameSkipper
{
    private int _rememberedFrame;

    public void RememberFrame() => _rememberedFrame = FrameCounter.current;

    public IEnumerator Process()
    {
        if (_rememberedFrame == FrameCounter.current)
            yield return null;
    }
}

/// <summary>Counts the frames of a thread's engine, which moves it on when a frame begins.</summary>
public static class FrameCounter
{
    [ThreadStatic]
    public static int current;
}
