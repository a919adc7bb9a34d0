using Common.Core.Configuration.Predict;
using Orvex;

namespace Core.Configs.Cues;

public class CueConfig
{
    /// <summary>The cue's key.</summary>
    public string name = null!;
    public CueViewConfig viewConfig = null!;
    public PredictConfig predictConfig = null!;

    /// <summary>From the cue's pull to a part of its force.</summary>
    public Curve forceControlScale = null!;
}
