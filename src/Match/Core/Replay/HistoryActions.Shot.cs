/*
 * Holds the recorded inputs of a shot, from dragging a ball and picking a pocket to aiming,
 * pulling the cue and hitting. Classes with fields of their own let the base write its time first,
 * then add those fields, and they read in the same order. The bytes carry neither names nor marks
 * between fields, so a change of order on one side alone would give a field another one's bytes.
 * Quelnum types go through the QuelnumSerialization extensions.
 */
using Quelnum;

namespace Common.Core.Replay.HistoryActions;

public sealed class CallPocketHistoryAction : BaseTimeHistoryAction
{
    public int pocketId;

    public override void Serialize(BinaryWriter writer)
    {
        // The time leads, so the body is 4 + 4 = 8 bytes.
        base.Serialize(writer);
        writer.Write(pocketId);
    }

    public override void Deserialize(BinaryReader reader)
    {
        base.Deserialize(reader);
        pocketId = reader.ReadInt32();
    }
}

public sealed class StartDragHistoryAction : BaseTimeHistoryAction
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

/// <summary>Holds the position asked for, not the one the ball got.</summary>
public sealed class DragBallHistoryAction : BaseTimeHistoryAction
{
    public QVector2 newPosition;

    public override void Serialize(BinaryWriter writer)
    {
        base.Serialize(writer);
        // The extension writes x and then y, and ReadQVector2 takes them back in that order.
        writer.Write(newPosition);
    }

    public override void Deserialize(BinaryReader reader)
    {
        base.Deserialize(reader);
        newPosition = reader.ReadQVector2();
    }
}

/// <summary>
/// Names no ball; the id stands only in StartDragHistoryAction, so the order of the records
/// matters.
/// </summary>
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

public sealed class SetCueAngleHistoryAction : BaseTimeHistoryAction
{
    /// <summary>
    /// The angle itself, where ChangeCueAngleHistoryAction holds a difference.
    /// </summary>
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

public sealed class ChangeCueAngleHistoryAction : BaseTimeHistoryAction
{
    /// <summary>
    /// A difference, so its effect depends on the angle before it.
    /// </summary>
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

public sealed class SetSpinPositionHistoryAction : BaseTimeHistoryAction
{
    public QVector2 position;

    public override void Serialize(BinaryWriter writer)
    {
        base.Serialize(writer);
        // Both coordinates keep their raw bits, without rounding through a float.
        writer.Write(position);
    }

    public override void Deserialize(BinaryReader reader)
    {
        base.Deserialize(reader);
        position = reader.ReadQVector2();
    }
}

public sealed class SetCuePullHistoryAction : BaseTimeHistoryAction
{
    public float cuePullValue;
    public quelnum forceNorm;

    public override void Serialize(BinaryWriter writer)
    {
        base.Serialize(writer);
        writer.Write(cuePullValue);
        writer.Write(forceNorm);
    }

    public override void Deserialize(BinaryReader reader)
    {
        base.Deserialize(reader);
        // Both values are read as 4 bytes, so swapping these two reads would raise no error and
        // only give wrong numbers.
        cuePullValue = reader.ReadSingle();
        forceNorm = reader.ReadQuelnum();
    }
}

/// <summary>
/// Adds no fields, so the inherited 4-byte time is the whole body.
/// </summary>
public sealed class HitHistoryAction : BaseTimeHistoryAction;
