/*
 * Records a shown reaction by its key alone, without a time; a null key fails on writing.
 */
namespace Common.Core.Replay.HistoryActions;

public sealed class ShowReactionHistoryAction : IHistoryAction
{
    public string reactionKey = null!;

    public void Serialize(BinaryWriter writer) => writer.Write(reactionKey);

    public void Deserialize(BinaryReader reader) => reactionKey = reader.ReadString();
}
