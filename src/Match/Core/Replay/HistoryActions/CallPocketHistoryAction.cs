/*
 * Records the choice of a pocket as the base's time followed by the pocket id, 4 + 4 = 8 bytes.
 */
namespace Common.Core.Replay.HistoryActions;

public sealed class CallPocketHistoryAction : BaseTimeHistoryAction
{
    public int pocketId;

    public override void Serialize(BinaryWriter writer)
    {
        base.Serialize(writer);
        writer.Write(pocketId);
    }

    public override void Deserialize(BinaryReader reader)
    {
        base.Deserialize(reader);
        pocketId = reader.ReadInt32();
    }
}
