/*
 * Lets a serializer for T be written with typed methods: the explicit ISerializer members cast or
 * box the value and forward to the two abstract ones.
 */
namespace QuarnMobile.Serialization.Binary;

public abstract class BaseSerializer<T> : ISerializer where T : notnull
{
    Type ISerializer.type => typeof(T);

    void ISerializer.Serialize(object obj, IWriter writer, BinaryWriter binaryWriter) => Serialize((T)obj, writer, binaryWriter);

    object ISerializer.Deserialize(IReader reader, BinaryReader binaryReader) => Deserialize(reader, binaryReader);

    protected abstract void Serialize(T obj, IWriter writer, BinaryWriter binaryWriter);

    /// <summary>
    /// Must take exactly the bytes that Serialize wrote, as no length goes with them.
    /// </summary>
    protected abstract T Deserialize(IReader reader, BinaryReader binaryReader);
}
