namespace Quarn;

/// <summary>A type that writes and reads members of its own choice in place of its public fields.</summary>
public interface ICustomJsonSerializable
{
    void Read(IReadOnlyDictionary<string, object?> src);
    Dictionary<string, object?> Write();
}
