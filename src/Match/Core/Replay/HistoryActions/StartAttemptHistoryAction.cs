namespace Common.Core.Replay.HistoryActions;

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
