using QuarnMobile.Serialization.Binary;

namespace QuarnMobile.Exceptions;

public sealed class ExceptionInfoBinarySerializer : BaseSerializer<ExceptionInfo>
{
    protected override void Serialize(ExceptionInfo obj, IWriter writer, BinaryWriter binaryWriter) =>
        writer.WriteObject(obj.GetRaw(), binaryWriter);

    protected override ExceptionInfo Deserialize(IReader reader, BinaryReader binaryReader) =>
        new((ExceptionInfo.Raw)reader.ReadObject(binaryReader, typeof(ExceptionInfo.Raw))!);
}
