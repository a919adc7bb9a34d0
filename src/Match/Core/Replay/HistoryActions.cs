/*
 * Defines what a recorded input must be able to do, and the records for match setup, attempts, cue
 * charge and reactions. Serializer writes a type byte and lets the action write its body; on the
 * way back it creates an empty object and has Deserialize fill it. Both methods of a record must
 * therefore keep the same field order. Records built on BaseTimeHistoryAction begin with a time,
 * while those that implement IHistoryAction directly carry none.
 */
using Orvex;

namespace Common.Core.Replay.HistoryActions;

/// <summary>One recorded input. The fields travel in the order of their declaration.</summary>
public interface IHistoryAction
{
    void Serialize(BinaryWriter writer);
    void Deserialize(BinaryReader reader);
}

/// <summary>
/// BaseInputController.Record sets the time just before it stores the action, so the code that
/// creates one can leave it out.
/// </summary>
public abstract class BaseTimeHistoryAction : IHistoryAction
{
    /// <summary>Seconds since the current attempt began.</summary>
    public float fromStartAttemptTime;

    public virtual void Serialize(BinaryWriter writer) => writer.Write(fromStartAttemptTime);

    public virtual void Deserialize(BinaryReader reader) => fromStartAttemptTime = reader.ReadSingle();
}

/// <summary>The racked table and the screen it is played on.</summary>
public sealed class PrepareMatchHistoryAction : IHistoryAction
{
    /// <summary>
    /// The name under which Device.Ios travels. Serialize puts it in and Deserialize turns it back,
    /// so a new value here would no longer match data already written.
    /// </summary>
    private const string TravellingIos = "IPhonePlayer";

    public byte[] physicsStateBytes = null!;
    public int screenWidth;
    public int screenHeight;
    public Rect safeArea;
    public string runtimePlatform = null!;

    public void Serialize(BinaryWriter writer)
    {
        // The state has no end mark, so its length must come first for the reader to know where
        // screenWidth starts.
        writer.Write(physicsStateBytes.Length);
        writer.Write(physicsStateBytes);
        writer.Write(screenWidth);
        writer.Write(screenHeight);
        writer.Write(safeArea.x);
        writer.Write(safeArea.y);
        writer.Write(safeArea.width);
        writer.Write(safeArea.height);
        writer.Write(runtimePlatform == Device.Ios ? TravellingIos : runtimePlatform);
    }

    public void Deserialize(BinaryReader reader)
    {
        var length = reader.ReadInt32();
        // a damaged length must not reserve memory for bytes that aren't there
        var left = reader.BaseStream.Length - reader.BaseStream.Position;
        // ReadBytes returns a shorter array at the end of a stream instead of failing, so this
        // check also catches a cut-off state: with 300 bytes left, a length of 300 passes and 301
        // throws.
        if (length < 0 || length > left)
            throw new EndOfStreamException();
        physicsStateBytes = reader.ReadBytes(length);
        screenWidth = reader.ReadInt32();
        screenHeight = reader.ReadInt32();
        // C# evaluates arguments from left to right, so the reads match the written x, y, width
        // and height.
        safeArea = new Rect(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());
        // Names other than the travelling one come back as they were written.
        runtimePlatform = reader.ReadString() switch { TravellingIos => Device.Ios, var name => name };
    }
}

public sealed class StartAttemptHistoryAction : IHistoryAction
{
    public int attemptId;

    /// <summary>The hash of the table as the attempt finds it.</summary>
    public string hash128 = null!;

    public void Serialize(BinaryWriter writer)
    {
        writer.Write(attemptId);
        writer.Write(hash128);
    }

    public void Deserialize(BinaryReader reader)
    {
        attemptId = reader.ReadInt32();
        hash128 = reader.ReadString();
    }
}

public sealed class ChargeUpHistoryAction : BaseTimeHistoryAction
{
    public bool exchangeEnabled;
    public int participantIndex;

    public override void Serialize(BinaryWriter writer)
    {
        // The body is 4 bytes of time, 1 for the flag and 4 for the index, 9 in all.
        base.Serialize(writer);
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

public sealed class SetAutoChargeUpHistoryAction : BaseTimeHistoryAction
{
    public bool isAutoChargeUp;
    public int participantIndex;

    public override void Serialize(BinaryWriter writer)
    {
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

public sealed class ShowReactionHistoryAction : IHistoryAction
{
    public string reactionKey = null!;

    /// <summary>
    /// The string brings its own length prefix; a null key throws ArgumentNullException here.
    /// </summary>
    public void Serialize(BinaryWriter writer) => writer.Write(reactionKey);

    public void Deserialize(BinaryReader reader) => reactionKey = reader.ReadString();
}
