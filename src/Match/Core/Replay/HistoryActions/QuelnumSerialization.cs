using Quelnum;

namespace Common.Core.Replay.HistoryActions;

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
