/*
 * Records that a charge was consumed, writing the base's time and then the participant index, 4 +
 * 4 = 8 bytes.
 */
namespace Common.Core.Replay.HistoryActions;

public sealed class ConsumeChargeHistoryAction : BaseTimeHistoryAction
{
    public int participantIndex;

    public override void Serialize(BinaryWriter writer)
    {
        base.Serialize(writer);
        writer.Write(participantIndex);
    }

    public override void Deserialize(BinaryReader reader)
    {
        base.Deserialize(reader);
        participantIndex = reader.ReadInt32();
    }
}
