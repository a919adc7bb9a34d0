namespace QuarnMobile.Serialization.Binary;

public interface IReader
{
    /// <summary>Reads one value; the reader's stream must know its length. One that isn't of the type is refused before it is read.</summary>
    object? ReadObject(BinaryReader binaryReader, Type type);
}
