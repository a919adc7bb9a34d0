/*
 * Records a charge-up of the cue as time, flag and participant index.
 */
namespace Common.Core.Replay.HistoryActions;

public sealed class ChargeUpHistoryAction : BaseTimeHistoryAction
{
    public bool exchangeEnabled;
    public int participantIndex;

    public override void Serialize(BinaryWriter writer)
    {
        base.Serialize(writer);
        // The body takes 4 + 1 + 4 = 9 bytes, and Deserialize must read in this order.
        writer.Write(exchangeEnabled);
        writer.Write(participantIndex);
    }

    public override void Deserialize(BinaryReader reader)
    {
        base.Deserialize(reader);
        exchangeEnabled = reader.ReadBoolean();
        participantIndex = reader.ReadInt32();
    }
}
