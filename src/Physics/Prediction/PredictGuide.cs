using Quelnum;

namespace Billiard.Physics.Prediction;

/// <summary>A ball that the guided chain has to pass, and the length of its line.</summary>
public struct PredictGuide
{
    public int ballId;
    public quelnum reachedDistance;
}
