/*
 * Pins the byte format of recorded actions. Each row pairs an action with its expected bytes, and
 * one test takes the row through writing, reading and writing again, then cuts it short at each
 * length. The other tests cover numbers without a type, a damaged length and an action that can't
 * be written. A change that breaks a row also makes bytes stored in this format unreadable.
 */
using Orvex;
using Quelnum;

namespace Common.Core.Replay.HistoryActions;

public class SerializerTests
{
    private readonly Serializer _serializer = new();

    /// <summary>
    /// The first byte is the type, and numbers are little-endian: ballId 256 gives 00010000. The
    /// four bytes after the type are zero in many rows; the row for the hit shows
    /// fromStartAttemptTime there, 1.5 as 0000C03F. Byte arrays have a length of four bytes,
    /// strings a length of one byte, as 07 before the seven letters of Android.
    /// </summary>
    public static TheoryData<IHistoryAction, string> items => new()
    {
        { new StartDragHistoryAction { ballId = 3 }, "01 00000000 03000000" },
        // the bits of numbers that aren't any must arrive as well
        { new DragBallHistoryAction { newPosition = new QVector2(quelnum.FromRaw(0x80000000), quelnum.FromRaw(0x7fa00001)) }, "02 00000000 00000080 0100A07F" },
        { new EndDragHistoryAction { position = new QVector2(quelnum.One, quelnum.Zero) }, "03 00000000 0000803F 00000000" },
        { new CallPocketHistoryAction { pocketId = 5 }, "04 00000000 05000000" },
        { new SetCueAngleHistoryAction { newCueAngle = quelnum.One }, "05 00000000 0000803F" },
        { new ChangeCueAngleHistoryAction { diff = quelnum.MinusOne }, "06 00000000 000080BF" },
        { new SetCuePullHistoryAction { cuePullValue = 1, forceNorm = quelnum.MinusOne }, "07 00000000 0000803F 000080BF" },
        { new HitHistoryAction { fromStartAttemptTime = 1.5f }, "08 0000C03F" },
        { new BallClickHistoryAction { ballId = 256 }, "09 00000000 00010000" },
        {
            new PrepareMatchHistoryAction
            {
                physicsStateBytes = [7, 8], screenWidth = 1, screenHeight = 2, safeArea = new Rect(0, 1, 0, -1), runtimePlatform = "Android",
            },
            "0B 02000000 0708 01000000 02000000 00000000 0000803F 00000000 000080BF 07 416E64726F6964"
        },
        {
            new PrepareMatchHistoryAction { physicsStateBytes = [], runtimePlatform = Device.Ios },
            "0B 00000000 00000000 00000000 00000000 00000000 00000000 00000000 0C 4950686F6E65506C61796572"
        },
        { new StartAttemptHistoryAction { attemptId = 1, hash128 = "ab" }, "0C 01000000 02 6162" },
        { new SetSpinPositionHistoryAction { position = new QVector2(quelnum.Zero, quelnum.One) }, "0D 00000000 00000000 0000803F" },
        { new ChargeUpHistoryAction { exchangeEnabled = true, participantIndex = 1 }, "0E 00000000 01 01000000" },
        { new SetAutoChargeUpHistoryAction { isAutoChargeUp = true, participantIndex = 1 }, "0F 00000000 01 01000000" },
    };

    [Theory]
    [MemberData(nameof(items))]
    public void ItemsHaveTheirBytesAndComeBack(IHistoryAction action, string expected)
    {
        var bytes = Convert.FromHexString(expected.Replace(" ", ""));
        Assert.Equal(bytes, _serializer.Serialize(action));

        // The extra 99 must be ignored: reading stops at the end of the action.
        var back = _serializer.Deserialize([.. bytes, 99]);
        Assert.IsType(action.GetType(), back);
        // Compared as bytes, so that a lost bit such as the sign of a negative zero shows, which
        // comparing values could let pass.
        Assert.Equal(bytes, _serializer.Serialize(back));
        // Starts at 1, so the type is there and the reader runs out inside the fields.
        for (var length = 1; length < bytes.Length; length++)
            Assert.Throws<EndOfStreamException>(() => _serializer.Deserialize(bytes[..length]));
    }

    /// <summary>
    /// These numbers lie in the gaps around the types used above, 1 to 9 and 11 to 15.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(10)]
    [InlineData(16)]
    public void UnknownItemsAreRefused(byte type)
    {
        var exception = Assert.Throws<InvalidDataException>(() => _serializer.Deserialize([type]));
        Assert.Equal(("Can't find type by byte", type), (exception.Message, exception.Data["Byte"]));
    }

    /// <summary>
    /// Type 11 is followed by the length 0x7FFFFFFF and a single byte. The reader must come to the
    /// end of the data, not fail on allocating two gigabytes first.
    /// </summary>
    [Fact]
    public void DamagedLengthReservesNothing() =>
        Assert.Throws<EndOfStreamException>(() => _serializer.Deserialize([11, 255, 255, 255, 127, 0]));

    [Fact]
    public void SomeActionsHaveNoItem() =>
        Assert.Throws<KeyNotFoundException>(() => _serializer.Serialize(new ConsumeChargeHistoryAction()));
}
