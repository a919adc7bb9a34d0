/*
 * Puts a type byte from TypeBytes before an action's own bytes, and uses that byte to pick the
 * class when reading.
 */
namespace Common.Core.Replay.HistoryActions;

/// <summary>Turns recorded inputs into items that stand alone, and back.</summary>
public sealed class Serializer
{
    private readonly MemoryStream _buffer = new(1024);
    private readonly BinaryWriter _writer;

    public Serializer() => _writer = new BinaryWriter(_buffer);

    public byte[] Serialize(IHistoryAction action)
    {
        // The buffer is reused, so leftovers of the last action must go first; calls on one
        // instance must not overlap.
        ClearSerializationCache();
        _writer.Write(TypeBytes.GetByteByType(action.GetType()));
        action.Serialize(_writer);
        // ToArray copies, so the next call can't change this result.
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
