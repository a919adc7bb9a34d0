/*
 * Records a hit by its time alone, without further fields.
 */
namespace Common.Core.Replay.HistoryActions;

public sealed class HitHistoryAction : BaseTimeHistoryAction;
