namespace Client.Core.Analytics;

/// <summary>The frame rate while a participant aimed.</summary>
public class ControlPhaseFps
{
    public int min;
    public int max;
    public int avg;

    /// <summary>The application was paused or lost the focus meanwhile.</summary>
    public bool wasInterrupted;
}
