/*
 * Records a new cue angle as the angle itself, written after the base's time with its raw bits
 * kept.
 */
using Quelnum;

namespace Common.Core.Replay.HistoryActions;

public sealed class SetCueAngleHistoryAction : BaseTimeHistoryAction
{
    public quelnum newCueAngle;

    public override void Serialize(BinaryWriter writer)
    {
        base.Serialize(writer);
        writer.Write(newCueAngle);
    }

    public override void Deserialize(BinaryReader reader)
    {
        base.Deserialize(reader);
        newCueAngle = reader.ReadQuelnum();
    }
}
