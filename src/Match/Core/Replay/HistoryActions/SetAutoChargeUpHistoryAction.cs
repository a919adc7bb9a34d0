/*
 * Records the switching of automatic charge-up as time, flag and participant index.
 */
namespace Common.Core.Replay.HistoryActions;

public sealed class SetAutoChargeUpHistoryAction : BaseTimeHistoryAction
{
    public bool isAutoChargeUp;
    public int participantIndex;

    public override void Serialize(BinaryWriter writer)
    {
        // The body takes 4 + 1 + 4 = 9 bytes, and Deserialize must follow the same order.
        base.Serialize(writer);
        writer.Write(isAutoChargeUp);
        writer.Write(participantIndex);
    }

    public override void Deserialize(BinaryReader reader)
    {
        base.Deserialize(reader);
        isAutoChargeUp = reader.ReadBoolean();
        participantIndex = reader.ReadInt32();
    }
}
