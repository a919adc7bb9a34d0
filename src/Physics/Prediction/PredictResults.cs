using Quelnum;

namespace Billiard.Physics.Prediction;

/// <summary>The list belongs to the calculator: the next prediction refills it.</summary>
public struct PredictResults
{
    public struct BallPredict
    {
        public int ballId;
        public quelnum radius;
        public QVector2 startPosition;
        public QVector2 endPosition;

        // how much of the line the ball covers at the given speed
        public quelnum reachedDistancePercent;
        public QVector2 bounceDirection;
        public quelnum bounceLength;
        public quelnum reboundLenght;
    }

    public struct AccuracyPredict
    {
        public int ballId;
        public QVector2 startPosition;
        public QVector2 endPosition;
        public quelnum reachedDistancePercent;
    }

    public List<BallPredict> ballPredicts;
    public bool hasNextBallAccuracyPredict;
    public AccuracyPredict nextBallAccuracyPredict;
}
