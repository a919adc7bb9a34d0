using Common.Core.Configuration.Predict;
using Common.DataTypes;
using Orvex;

namespace Common.Core.Components.SelectedCue;

/// <summary>The cue that a participant plays with.</summary>
public class DeckContext
{
    public Cue cue = null!;

    public class Cue
    {
        public string key = null!;
        public int levelIndex;
        public float cueRawForce;
        public CueLevelSpecification cueLevelSpecification = null!;
        public CuePredictParameters predict = null!;

        /// <summary>From the cue's pull to a part of its force.</summary>
        public Curve forceControlScale = null!;
        public PredictConfig predictConfig = null!;
        public SceneObject cuePrefab = null!;
        public SceneObject cuePreviewPrefab = null!;
    }
}
