namespace Common.Core.Replay.HistoryActions;

/// <summary>One recorded input. The fields travel in the order of their declaration.</summary>
public interface IHistoryAction
{
    void Serialize(BinaryWriter writer);
    void Deserialize(BinaryReader reader);
}
