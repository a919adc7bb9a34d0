using Quelnum;

namespace Billiard.Physics.Prediction;

/// <summary>The list belongs to the calculator: the next guided prediction refills it.</summary>
public struct PredictGuidedResults
{
    public struct BallPredict
    {
        public QVector2 startPosition;
        public QVector2 endPosition;
        public quelnum reachedDistancePercent;
    }

    public List<BallPredict> ballPredicts;
}
