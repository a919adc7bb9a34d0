using Quelnum;

namespace Billiard.Physics.Results;

public sealed class PocketEvent
{
    public long globalId;
    public quelnum time;
    public int ballId;
    public int pocketId;

    // The ball as it dropped: pocketed, with the velocities of that moment.
    public BallInfo ballInfo;
}
