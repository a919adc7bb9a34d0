namespace QuarnMobile.Serialization.Binary;

public interface IReader
{
    /// <summary>Reads one value; the reader's stream must know its length.</summary>
    object? ReadObject(BinaryReader binaryReader);
}
