/*
 * Gives the cue in play and its limits for reading. Check hasContext before the prefabs, predict
 * settings or GetNormalizedForce, which throw without a cue.
 */
using Common.Core.Configuration.Predict;
using Common.DataTypes;
using Orvex;
using Quelnum;

namespace Common.Core.Components.SelectedCue;

public interface IModel
{
    quelnum maxSpin { get; }
    quelnum maxForce { get; }
    quelnum maxRawForce { get; }
    SceneObject cuePrefab { get; }
    SceneObject cuePreviewPrefab { get; }
    bool hasContext { get; }
    CuePredictParameters cuePredictParameters { get; }
    PredictConfig cuePredictConfig { get; }
    float GetNormalizedForce(float pullValue);
}
