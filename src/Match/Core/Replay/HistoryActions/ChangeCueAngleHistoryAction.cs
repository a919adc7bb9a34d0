/*
 * Records a change of the cue angle as a difference, so its effect depends on the angle before it.
 */
using Quelnum;

namespace Common.Core.Replay.HistoryActions;

public sealed class ChangeCueAngleHistoryAction : BaseTimeHistoryAction
{
    public quelnum diff;

    public override void Serialize(BinaryWriter writer)
    {
        base.Serialize(writer);
        writer.Write(diff);
    }

    public override void Deserialize(BinaryReader reader)
    {
        base.Deserialize(reader);
        diff = reader.ReadQuelnum();
    }
}
