using Quelnum;

namespace Billiard.Physics.Prediction;

internal struct PredictCollision
{
    public enum BodyType
    {
        Infinity = 0,
        Ball = 1,
        Wall = 2,
        Pocket = 3,
    }

    public BodyType bodyType;

    // in the prediction's balls, the world's walls or its pockets
    public int bodyIndex;
    public QVector2 contactPoint;
    public quelnum distance;

    // the moving ball's centre at contact
    public QVector2 ballPosition;
}
