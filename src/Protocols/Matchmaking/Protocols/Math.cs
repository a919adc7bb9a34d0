namespace Common.Matchmaking.Protocols.Math;

/// <summary>Each number is the bits of a quelnum, as for all exact numbers of a match.</summary>
public sealed class Vector2
{
    public uint x;
    public uint y;
}
