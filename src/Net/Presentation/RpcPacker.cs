using System.Text;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Calls;
using QuarnMobile.Serialization.Binary;

namespace QuarnMobile.Network.Presentation;

/// <summary>Writes whole messages, and reads what follows their type byte.</summary>
internal sealed class RpcPacker(Serializer serializer)
{
    private readonly Serializer _serializer = serializer;
    private readonly BinaryWriter _writer = new(serializer.cache, Encoding.UTF8, leaveOpen: true);

    public static byte[] Pack(MessageType type) => [(byte)type];

    public byte[] PackMethod(ProcedureCall call)
    {
        Begin(call.id == null ? MessageType.UnreliableRpc : MessageType.Rpc, call.id);
        _writer.Write(call.withResult);
        _writer.Write(call.methodNameHash);
        _serializer.WriteObject(call.args, _writer);
        return _serializer.cache.ToArray();
    }

    public byte[] PackResult(int callId, InternalRpcResult result)
    {
        Begin(MessageType.Result, callId);
        _serializer.WriteObject(result, _writer);
        return _serializer.cache.ToArray();
    }

    public byte[] PackResultAck(int callId)
    {
        Begin(MessageType.ResultAck, callId);
        return _serializer.cache.ToArray();
    }

    public ProcedureCall UnpackMethod(ArraySegment<byte> data, bool isReliable)
    {
        using var reader = OpenReader(data);
        int? id = isReliable ? reader.ReadInt32() : null;
        var withResult = reader.ReadByte() switch
        {
            0 => false,
            1 => true,
            _ => throw new Exception("Unknown withResultByte")
        };
        if (withResult && !isReliable)
            throw new Exception("Unreliable rpc cannot have a result");
        var hash = reader.ReadUInt32();
        var args = (object?[]?)_serializer.ReadObject(reader) ?? throw new InvalidDataException("Call without arguments");
        return new ProcedureCall(id, hash, withResult, args);
    }

    public (int callId, InternalRpcResult result) UnpackResult(ArraySegment<byte> data)
    {
        using var reader = OpenReader(data);
        var callId = reader.ReadInt32();
        var result = (InternalRpcResult?)_serializer.ReadObject(reader) ?? throw new InvalidDataException("Empty result");
        return (callId, result);
    }

    public static int UnpackResultAck(ArraySegment<byte> data) => BitConverter.ToInt32(data);

    private static BinaryReader OpenReader(ArraySegment<byte> data) =>
        new(new MemoryStream(data.Array!, data.Offset, data.Count, writable: false), Encoding.UTF8);

    private void Begin(MessageType type, int? callId)
    {
        _serializer.ClearSerializationCache();
        _writer.Write((byte)type);
        if (callId != null)
            _writer.Write(callId.Value);
    }
}
