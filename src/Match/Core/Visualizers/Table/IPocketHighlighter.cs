using Orvex;

namespace Common.Core.Visualizers.Table;

public interface IPocketHighlighter
{
    /// <summary>A repeated state changes nothing.</summary>
    void SetState(PocketHighlightState state);
    void SetCalledColor(Color color);
}

public enum PocketHighlightState
{
    Disabled = 0,
    Calling = 1,
    Called = 2,
}
