/*
 * Lets a custom serializer write nested values through the calling writer.
 */
namespace QuarnMobile.Serialization.Binary;

public interface IWriter
{
    void WriteObject(object? obj, BinaryWriter binaryWriter);
}
