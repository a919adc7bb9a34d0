/*
 * Ties a ball's id to a list of timed BallInfo knots; copies of a BallPath share that list.
 */
using Quelnum;

namespace Billiard.Physics.Results;

public struct BallPath
{
    public int ballId;
    public List<BallKnot> knots;
}

public struct BallKnot
{
    public quelnum time;
    public BallInfo ballInfo;
}
