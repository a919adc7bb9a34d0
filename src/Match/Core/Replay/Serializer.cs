using Quelnum;

namespace Common.Core.Replay.HistoryActions;

/// <summary>Turns recorded inputs into items that stand alone, and back.</summary>
public sealed class Serializer
{
    private readonly MemoryStream _buffer = new(1024);
    private readonly BinaryWriter _writer;

    public Serializer() => _writer = new BinaryWriter(_buffer);

    public byte[] Serialize(IHistoryAction action)
    {
        ClearSerializationCache();
        _writer.Write(TypeBytes.GetByteByType(action.GetType()));
        action.Serialize(_writer);
        return _buffer.ToArray();
    }

    public IHistoryAction Deserialize(byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes));
        var action = (IHistoryAction)Activator.CreateInstance(TypeBytes.GetTypeByByte(reader.ReadByte()))!;
        action.Deserialize(reader);
        return action;
    }

    public void ClearSerializationCache() => _buffer.SetLength(0);
}

/// <summary>Which byte a recorded input begins with. 10 is free.</summary>
internal static class TypeBytes
{
    private static readonly Dictionary<Type, byte> _typeBytes = new()
    {
        [typeof(StartDragHistoryAction)] = 1,
        [typeof(DragBallHistoryAction)] = 2,
        [typeof(EndDragHistoryAction)] = 3,
        [typeof(CallPocketHistoryAction)] = 4,
        [typeof(SetCueAngleHistoryAction)] = 5,
        [typeof(ChangeCueAngleHistoryAction)] = 6,
        [typeof(SetCuePullHistoryAction)] = 7,
        [typeof(HitHistoryAction)] = 8,
        [typeof(BallClickHistoryAction)] = 9,
        [typeof(PrepareMatchHistoryAction)] = 11,
        [typeof(StartAttemptHistoryAction)] = 12,
        [typeof(SetSpinPositionHistoryAction)] = 13,
        [typeof(ChargeUpHistoryAction)] = 14,
        [typeof(SetAutoChargeUpHistoryAction)] = 15,
    };

    public static byte GetByteByType(Type type) => _typeBytes[type];

    public static Type GetTypeByByte(byte typeByte) =>
        _typeBytes.FirstOrDefault(pair => pair.Value == typeByte).Key
        ?? throw new InvalidDataException("Can't find type by byte") { Data = { ["Byte"] = typeByte } };
}

/// <summary>Bit for bit, so that a replay comes to the same shot.</summary>
internal static class QuelnumSerialization
{
    public static void Write(this BinaryWriter writer, quelnum value) => writer.Write(value.rawValue);

    public static void Write(this BinaryWriter writer, QVector2 value)
    {
        writer.Write(value.x);
        writer.Write(value.y);
    }

    public static quelnum ReadQuelnum(this BinaryReader reader) => quelnum.FromRaw(reader.ReadUInt32());

    public static QVector2 ReadQVector2(this BinaryReader reader) => new(reader.ReadQuelnum(), reader.ReadQuelnum());
}
