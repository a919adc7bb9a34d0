/*
 * Links action classes and their leading bytes in both directions for Serializer, from a single
 * table.
 */
namespace Common.Core.Replay.HistoryActions;

/// <summary>Which byte a recorded input begins with. 10 is free.</summary>
internal static class TypeBytes
{
    /// <summary>
    /// Values must stay unique and keep their meaning, or bytes already written would be read as
    /// another class.
    /// </summary>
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

    /// <summary>
    /// A type without an entry throws KeyNotFoundException.
    /// </summary>
    public static byte GetByteByType(Type type) => _typeBytes[type];

    /// <summary>
    /// Searches the table by value: 9 gives BallClickHistoryAction, while 10 matches nothing, so
    /// the default pair's null key leads to the exception.
    /// </summary>
    public static Type GetTypeByByte(byte typeByte) =>
        _typeBytes.FirstOrDefault(pair => pair.Value == typeByte).Key
        ?? throw new InvalidDataException("Can't find type by byte") { Data = { ["Byte"] = typeByte } };
}
