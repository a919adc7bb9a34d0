/*
 * Records a click on a ball as the base's time followed by the ball id, and reads both in that
 * order.
 */
namespace Common.Core.Replay.HistoryActions;

public sealed class BallClickHistoryAction : BaseTimeHistoryAction
{
    public int ballId;

    public override void Serialize(BinaryWriter writer)
    {
        base.Serialize(writer);
        writer.Write(ballId);
    }

    public override void Deserialize(BinaryReader reader)
    {
        base.Deserialize(reader);
        ballId = reader.ReadInt32();
    }
}
