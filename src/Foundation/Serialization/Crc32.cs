/*
 * Computes checksums a byte at a time from a table of 256 entries, built once; strings are hashed
 * by their UTF-8 bytes.
 */
using System.Text;

namespace QuarnMobile.Serialization;

/// <summary>The CRC-32 of zlib and PNG. Both ends of a connection name types and methods by it.</summary>
public static class Crc32
{
    private static readonly uint[] _values = [.. Enumerable.Range(0, 256).Select(CreateValue)];

    public static uint Compute(string str) => Compute(Encoding.UTF8.GetBytes(str));

    public static uint Compute(byte[] bytes) => Compute(bytes.AsSpan());

    public static uint Compute(ReadOnlySpan<byte> bytes)
    {
        var register = uint.MaxValue;
        // The low byte picks the entry that stands for eight single-bit steps.
        foreach (var value in bytes)
            register = _values[(byte)(register ^ value)] ^ (register >> 8);
        return ~register;
    }

    private static uint CreateValue(int index)
    {
        var register = (uint)index;
        // Works from the lowest bit up: a 1 shifted out mixes in the polynomial.
        for (var bit = 0; bit < 8; bit++)
            register = (register & 1) == 0 ? register >> 1 : (register >> 1) ^ 0xEDB88320;
        return register;
    }
}
