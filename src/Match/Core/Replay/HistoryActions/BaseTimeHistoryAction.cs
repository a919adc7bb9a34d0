/*
 * Gives timed records their first field: overrides call these methods before handling their own
 * fields, so the time leads the body.
 */
namespace Common.Core.Replay.HistoryActions;

public abstract class BaseTimeHistoryAction : IHistoryAction
{
    /// <summary>Seconds since the current attempt began.</summary>
    public float fromStartAttemptTime;

    public virtual void Serialize(BinaryWriter writer) => writer.Write(fromStartAttemptTime);

    public virtual void Deserialize(BinaryReader reader) => fromStartAttemptTime = reader.ReadSingle();
}
