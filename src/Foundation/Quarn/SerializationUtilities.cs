/*
 * Escapes strings for JsonWriter, turns values into log text, and packs floats into unsigned
 * integers. FormatObject relies on Serialization.ToJson and puts an error text in place of a value
 * that fails. Packing and unpacking mirror each other, so both sides must use the same min, max
 * and width.
 */
using System.Collections;
using System.Text;

namespace Quarn;

public static class SerializationUtilities
{
    private const int MaxFormattedElements = 100;

    public static void SerializeJsonStringValue(string str, StringBuilder stringBuilder)
    {
        stringBuilder.Append('"');
        foreach (var unit in str)
        {
            switch (unit)
            {
                case '\b': stringBuilder.Append("\\b"); break;
                case '\t': stringBuilder.Append("\\t"); break;
                case '\n': stringBuilder.Append("\\n"); break;
                case '\f': stringBuilder.Append("\\f"); break;
                case '\r': stringBuilder.Append("\\r"); break;
                case '"': stringBuilder.Append("\\\""); break;
                case '\\': stringBuilder.Append("\\\\"); break;
                case >= ' ' and <= '~': stringBuilder.Append(unit); break;
                default: stringBuilder.Append($"\\u{(int)unit:x4}"); break;
            }
        }
        stringBuilder.Append('"');
    }

    /// <summary>One line of at most the given length for a log; never fails.</summary>
    public static string FormatObject(object? obj, int maxLen)
    {
        if (obj == null)
            return "null";

        string text;
        try
        {
            // Lands in the catch below, so a list of 101 elements gives an error text instead of
            // its content; nested lists are not counted.
            if (obj is IList { Count: > MaxFormattedElements } list)
                throw new Exception($"Too many elements in collection {list.Count}");
            text = Serialization.ToJson(obj, false, true);
            if (text.Length > maxLen)
                text = text[..maxLen] + "<truncated>";
        }
        catch (Exception exception)
        {
            text = $"{obj.GetType().Name}:<Serialization error: {exception.Message}>";
        }
        return text.Replace("\n", "\\n").Replace("\r", "");
    }

    // packed values count down from the maximum
    public static byte PackFloatToByte(float value, float min, float max) => (byte)Pack(value, min, max, byte.MaxValue);

    public static ushort PackFloatToUshort(float value, float min, float max) => (ushort)Pack(value, min, max, ushort.MaxValue);

    /// <summary>
    /// As a float, uint.MaxValue rounds up to 4294967296, so min would pack to one more than a uint
    /// holds; Math.Min brings it back to 4294967295.
    /// </summary>
    public static uint PackFloatToUint(float value, float min, float max) =>
        (uint)Math.Min(Pack(value, min, max, uint.MaxValue), uint.MaxValue);

    public static float UnpackFloatFromByte(byte value, float min, float max) => Unpack(byte.MaxValue - value, min, max, byte.MaxValue);

    public static float UnpackFloatFromUshort(ushort value, float min, float max) =>
        Unpack(ushort.MaxValue - value, min, max, ushort.MaxValue);

    public static float UnpackFloatFromUint(uint value, float min, float max) => Unpack(uint.MaxValue - value, min, max, uint.MaxValue);

    /// <summary>
    /// Needs max greater than min. Values outside are clamped; in the range 0 to 10 as a byte, 10
    /// gives 0, 0 gives 255 and 2.5 gives 191.25, rounded to 191.
    /// </summary>
    private static double Pack(float value, float min, float max, float scale) =>
        Math.Round((double)((max - Math.Clamp(value, min, max)) / (max - min) * scale));

    /// <summary>
    /// Takes the distance from min, already turned round by the callers: a byte of 191 comes in as
    /// 64, and 64 / 255 of 10 is about 2.51.
    /// </summary>
    private static float Unpack(float value, float min, float max, float scale) => min + ((max - min) * Math.Clamp(value / scale, 0, 1));
}
