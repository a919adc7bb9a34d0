using Quelnum;

namespace Common.Core.Replay.HistoryActions;

/// <summary>Holds the position asked for, not the one the ball got.</summary>
public sealed class DragBallHistoryAction : BaseTimeHistoryAction
{
    public QVector2 newPosition;

    public override void Serialize(BinaryWriter writer)
    {
        base.Serialize(writer);
        writer.Write(newPosition);
    }

    public override void Deserialize(BinaryReader reader)
    {
        base.Deserialize(reader);
        newPosition = reader.ReadQVector2();
    }
}
