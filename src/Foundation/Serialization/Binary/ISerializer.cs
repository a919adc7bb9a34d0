namespace QuarnMobile.Serialization.Binary;

/// <summary>Encodes the values of one type that the default encoding does not fit.</summary>
public interface ISerializer
{
    Type type { get; }
    void Serialize(object obj, IWriter writer, BinaryWriter binaryWriter);
    object Deserialize(IReader reader, BinaryReader binaryReader);
}
