/*
 * Records the state a match starts from, so that the table and screen can be set up again from the
 * bytes. It carries no time, as it implements IHistoryAction directly.
 */
using Orvex;

namespace Common.Core.Replay.HistoryActions;

/// <summary>The racked table and the screen it is played on.</summary>
public sealed class PrepareMatchHistoryAction : IHistoryAction
{
    public byte[] physicsStateBytes = null!;
    public int screenWidth;
    public int screenHeight;
    public Rect safeArea;
    public string runtimePlatform = null!;

    public void Serialize(BinaryWriter writer)
    {
        // The length goes first because nothing else tells the reader where the state ends.
        writer.Write(physicsStateBytes.Length);
        writer.Write(physicsStateBytes);
        writer.Write(screenWidth);
        writer.Write(screenHeight);
        writer.Write(safeArea.x);
        writer.Write(safeArea.y);
        writer.Write(safeArea.width);
        writer.Write(safeArea.height);
        writer.Write(runtimePlatform);
    }

    public void Deserialize(BinaryReader reader)
    {
        var length = reader.ReadInt32();
        // a damaged length must not reserve memory for bytes that aren't there
        var left = reader.BaseStream.Length - reader.BaseStream.Position;
        // ReadBytes would return a shorter array without failing; with 300 bytes left, 301 throws
        // here.
        if (length < 0 || length > left)
            throw new EndOfStreamException();
        physicsStateBytes = reader.ReadBytes(length);
        screenWidth = reader.ReadInt32();
        screenHeight = reader.ReadInt32();
        // Arguments are evaluated from left to right, matching the written order.
        safeArea = new Rect(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());
        runtimePlatform = reader.ReadString();
    }
}
