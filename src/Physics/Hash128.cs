/*
 * Chains blocks of bytes into a 128-bit value: each append starts from the two stored words and
 * returns a new hash, leaving the old one unchanged. The typed appends end up in AppendBytes,
 * which absorbs the input with Mix and closes the block with Finish. ToString and Parse convert to
 * and from text, as the saved state needs. The result depends on the order of the appends and on
 * where one block ends and the next begins.
 */
using System.Buffers.Binary;
using System.Numerics;
using System.Runtime.InteropServices;
using Quelnum;

namespace Billiard.Physics;

/// <summary>
/// A running 128-bit hash that both ends of a match compute alike: each appended block runs through SpookyHash V2's
/// short form, whatever its length, seeded with the hash so far.
/// </summary>
public readonly record struct Hash128
{
    /// <summary>
    /// Seeds the two words that the previous hash doesn't fill, and is added again when no tail
    /// bytes are left.
    /// </summary>
    private const ulong Filler = 0xdeadbeefdeadbeef;
    private const int Size = 16;

    /// <summary>
    /// Both words are zero in a default hash, which is where a new chain starts.
    /// </summary>
    private readonly ulong _first;
    private readonly ulong _second;

    private Hash128(ulong first, ulong second)
    {
        _first = first;
        _second = second;
    }

    /// <summary>
    /// Hashes the value's memory as it is laid out, so reordering a struct's fields changes the
    /// result.
    /// </summary>
    public Hash128 Append<T>(T value) where T : unmanaged => AppendAll(new ReadOnlySpan<T>(in value));

    /// <summary>
    /// The elements form a single block: two ints in one span hash differently from two separate
    /// appends. An empty span still changes the hash, because Finish runs for it too.
    /// </summary>
    public Hash128 AppendAll<T>(ReadOnlySpan<T> values) where T : unmanaged => AppendBytes(MemoryMarshal.AsBytes(values));

    /// <summary>
    /// The peer takes a radius's bits for a whole number and appends that number as a float: neither the value nor
    /// the bits themselves.
    /// </summary>
    public Hash128 AppendRadius(quelnum radius) => Append((float)radius.RawValue);

    private Hash128 AppendBytes(ReadOnlySpan<byte> bytes)
    {
        var (a, b, c, d) = (_first, _second, Filler, Filler);
        var length = (ulong)bytes.Length;

        // For 48 bytes this loop runs once, the step for 16 takes the rest, and the tail is empty.
        for (; bytes.Length >= 32; bytes = bytes[32..])
        {
            c += BinaryPrimitives.ReadUInt64LittleEndian(bytes);
            d += BinaryPrimitives.ReadUInt64LittleEndian(bytes[8..]);
            Mix(ref a, ref b, ref c, ref d);
            a += BinaryPrimitives.ReadUInt64LittleEndian(bytes[16..]);
            b += BinaryPrimitives.ReadUInt64LittleEndian(bytes[24..]);
        }
        if (bytes.Length >= 16)
        {
            c += BinaryPrimitives.ReadUInt64LittleEndian(bytes);
            d += BinaryPrimitives.ReadUInt64LittleEndian(bytes[8..]);
            Mix(ref a, ref b, ref c, ref d);
            bytes = bytes[16..];
        }

        // Only the low eight bits of the length survive the shift: 48 bytes add 48 in the top
        // byte, 256 add nothing.
        d += length << 56;
        if (bytes.IsEmpty)
        {
            c += Filler;
            d += Filler;
        }
        else
        {
            // The 1 to 15 bytes left are padded with zeros to fill two words; the length added
            // above tells real trailing zeros from padding.
            Span<byte> rest = stackalloc byte[Size];
            rest.Clear();
            bytes.CopyTo(rest);
            c += BinaryPrimitives.ReadUInt64LittleEndian(rest);
            d += BinaryPrimitives.ReadUInt64LittleEndian(rest[8..]);
        }
        Finish(ref a, ref b, ref c, ref d);
        return new Hash128(a, b);
    }

    /// <summary>
    /// The rotation counts and the order of the statements are part of the algorithm; changing one
    /// alters the hashes and breaks agreement with the peer and with saved states.
    /// </summary>
    private static void Mix(ref ulong a, ref ulong b, ref ulong c, ref ulong d)
    {
        c = BitOperations.RotateLeft(c, 50) + d; a ^= c;
        d = BitOperations.RotateLeft(d, 52) + a; b ^= d;
        a = BitOperations.RotateLeft(a, 30) + b; c ^= a;
        b = BitOperations.RotateLeft(b, 41) + c; d ^= b;
        c = BitOperations.RotateLeft(c, 54) + d; a ^= c;
        d = BitOperations.RotateLeft(d, 48) + a; b ^= d;
        a = BitOperations.RotateLeft(a, 38) + b; c ^= a;
        b = BitOperations.RotateLeft(b, 37) + c; d ^= b;
        c = BitOperations.RotateLeft(c, 62) + d; a ^= c;
        d = BitOperations.RotateLeft(d, 34) + a; b ^= d;
        a = BitOperations.RotateLeft(a, 5) + b; c ^= a;
        b = BitOperations.RotateLeft(b, 36) + c; d ^= b;
    }

    /// <summary>
    /// Carries the last bytes, which were added to c and d, into a and b, the only words that are
    /// kept.
    /// </summary>
    private static void Finish(ref ulong a, ref ulong b, ref ulong c, ref ulong d)
    {
        d ^= c; c = BitOperations.RotateLeft(c, 15); d += c;
        a ^= d; d = BitOperations.RotateLeft(d, 52); a += d;
        b ^= a; a = BitOperations.RotateLeft(a, 26); b += a;
        c ^= b; b = BitOperations.RotateLeft(b, 51); c += b;
        d ^= c; c = BitOperations.RotateLeft(c, 28); d += c;
        a ^= d; d = BitOperations.RotateLeft(d, 9); a += d;
        b ^= a; a = BitOperations.RotateLeft(a, 47); b += a;
        c ^= b; b = BitOperations.RotateLeft(b, 54); c += b;
        d ^= c; c = BitOperations.RotateLeft(c, 32); d += c;
        a ^= d; d = BitOperations.RotateLeft(d, 25); a += d;
        b ^= a; a = BitOperations.RotateLeft(a, 63); b += a;
    }

    /// <summary>The 16 little-endian bytes as 32 lowercase hexadecimal digits.</summary>
    public override string ToString()
    {
        Span<byte> bytes = stackalloc byte[Size];
        BinaryPrimitives.WriteUInt64LittleEndian(bytes, _first);
        BinaryPrimitives.WriteUInt64LittleEndian(bytes[8..], _second);
        return Convert.ToHexStringLower(bytes);
    }

    /// <summary>
    /// Reads the words back in the order in which ToString writes them. Digits of either case are
    /// accepted; anything that isn't hexadecimal throws FormatException, as does a wrong length.
    /// </summary>
    public static Hash128 Parse(string text)
    {
        var bytes = Convert.FromHexString(text);
        if (bytes.Length != Size)
            throw new FormatException($"A hash has {Size * 2} digits, not {text.Length}");
        return new Hash128(BinaryPrimitives.ReadUInt64LittleEndian(bytes), BinaryPrimitives.ReadUInt64LittleEndian(bytes.AsSpan(8)));
    }
}
