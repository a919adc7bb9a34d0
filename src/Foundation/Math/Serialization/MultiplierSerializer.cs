/*
 * Stores a Multiplier in binary form by way of its Raw, and rebuilds it from that.
 */
using QuarnMobile.MathHelpers;
using QuarnMobile.Serialization.Binary;

namespace QuarnMobile.Math.Serialization;

public sealed class MultiplierSerializer : BaseSerializer<Multiplier>
{
    protected override void Serialize(Multiplier obj, IWriter writer, BinaryWriter binaryWriter) =>
        writer.WriteObject(obj.GetRaw(), binaryWriter);

    /// <summary>
    /// Must read the same type that Serialize writes; any other object at this place fails the
    /// cast.
    /// </summary>
    protected override Multiplier Deserialize(IReader reader, BinaryReader binaryReader) =>
        new((Multiplier.Raw)reader.ReadObject(binaryReader, typeof(Multiplier.Raw))!);
}
