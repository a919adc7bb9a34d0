/*
 * Records where a drag ended; it holds no ball id, which stands only in StartDragHistoryAction, so
 * record order matters.
 */
using Quelnum;

namespace Common.Core.Replay.HistoryActions;

public sealed class EndDragHistoryAction : BaseTimeHistoryAction
{
    public QVector2 position;

    public override void Serialize(BinaryWriter writer)
    {
        base.Serialize(writer);
        writer.Write(position);
    }

    public override void Deserialize(BinaryReader reader)
    {
        base.Deserialize(reader);
        position = reader.ReadQVector2();
    }
}
