namespace Common.Core.Visualizers.Table;

public class GutterConfig
{
    /// <summary>Seconds between a ball's fall and its appearance.</summary>
    public float startDelay;

    /// <summary>In metres a second.</summary>
    public float ballSpeed;
}
