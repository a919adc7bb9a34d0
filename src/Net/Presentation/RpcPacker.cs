/*
 * Builds messages in the serializer's cache and copies them out as arrays. Each message starts
 * with a type byte, followed by the call id if there is one, and then the body. The instance
 * methods that pack share that one cache, so two messages must not be packed at the same time. The
 * reading methods take the data after the type byte and must consume the fields in the order in
 * which they were written.
 */
using System.Text;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Calls;
using QuarnMobile.Serialization.Binary;

namespace QuarnMobile.Network.Presentation;

/// <summary>Writes whole messages, and reads what follows their type byte.</summary>
internal sealed class RpcPacker(Serializer serializer)
{
    /// <summary>
    /// Shares the serializer's cache, so header fields and serialized objects land in one stream in
    /// order. BinaryWriter passes values straight to the stream, which is why ToArray needs no
    /// Flush before it.
    /// </summary>
    private readonly BinaryWriter _writer = new(serializer.cache, Encoding.UTF8, leaveOpen: true);

    public static byte[] Pack(MessageType type) => [(byte)type];

    /// <summary>
    /// A reliable call has 10 bytes before its arguments: type 1, id 4, result flag 1, hash 4. An
    /// unreliable one has no id and so only 6.
    /// </summary>
    public byte[] PackMethod(ProcedureCall call)
    {
        // The id alone decides reliability; UnpackMethod is told of it through isReliable and
        // rejects an unreliable call that wants a result.
        Begin(call.id == null ? MessageType.UnreliableRpc : MessageType.Rpc, call.id);
        _writer.Write(call.withResult);
        _writer.Write(call.methodNameHash);
        serializer.WriteObject(call.args, _writer);
        return serializer.cache.ToArray();
    }

    public byte[] PackResult(int callId, InternalRpcResult result)
    {
        Begin(MessageType.Result, callId);
        serializer.WriteObject(result, _writer);
        return serializer.cache.ToArray();
    }

    /// <summary>
    /// The message is 5 bytes long: the type and the id, which UnpackCallId reads back.
    /// </summary>
    public byte[] PackResultAck(int callId)
    {
        Begin(MessageType.ResultAck, callId);
        return serializer.cache.ToArray();
    }

    /// <param name="isServed">The arguments of any other procedure are left unread.</param>
    public ProcedureCall UnpackMethod(ArraySegment<byte> data, bool isReliable, Func<uint, bool> isServed)
    {
        using var reader = OpenReader(data);
        int? id = isReliable ? reader.ReadInt32() : null;
        // Read as a byte rather than a boolean, because ReadBoolean would accept each nonzero
        // value as true.
        var withResult = reader.ReadByte() switch
        {
            0 => false,
            1 => true,
            _ => throw new Exception("Unknown withResultByte")
        };
        if (withResult && !isReliable)
            throw new Exception("Unreliable rpc cannot have a result");
        var hash = reader.ReadUInt32();
        // The filter is asked before the argument bytes are touched, so a call that isn't served
        // comes back with its hash and an empty argument list.
        var args = isServed(hash) ? serializer.ReadObjects(reader, read => GetArgumentTypes(hash, read)) : [];
        return new ProcedureCall(id, hash, withResult, args);
    }

    /// <summary>Of a result, or of the word that one has arrived.</summary>
    public static int UnpackCallId(ArraySegment<byte> data) => BitConverter.ToInt32(data);

    public InternalRpcResult UnpackResult(ArraySegment<byte> data)
    {
        // Skips the 4 bytes of the call id, which UnpackCallId reads separately from the same
        // data.
        using var reader = OpenReader(data[sizeof(int)..]);
        return (InternalRpcResult?)serializer.ReadObject(reader) ?? throw new InvalidDataException("Empty result");
    }

    /// <summary>
    /// Must be consumed lazily: the types after the first one depend on a value that the reader has
    /// to put into the list before it asks for the next type.
    /// </summary>
    private static IEnumerable<Type> GetArgumentTypes(uint hash, IReadOnlyList<object?> read)
    {
        if (hash is NetworkHelpers.ConnectRpcMethodNameHash or NetworkHelpers.RequestRpcMethodNameHash)
        {
            yield return typeof(uint);
            // For a connect or request call the first argument replaces the hash, so the remaining
            // types are those of the procedure it names. The value must be a boxed uint, or the
            // cast throws.
            hash = (uint)(read[0] ?? throw new InvalidDataException("Call without a procedure"));
        }
        foreach (var type in NetworkHelpers.GetArgumentTypes(hash))
            yield return type;
    }

    /// <summary>
    /// Reads the segment's own array in place, without a copy.
    /// </summary>
    private static BinaryReader OpenReader(ArraySegment<byte> data) =>
        new(new MemoryStream(data.Array!, data.Offset, data.Count, writable: false), Encoding.UTF8);

    /// <summary>
    /// Has to come first in each packing method, because ToArray returns the whole cache and not
    /// just the latest message.
    /// </summary>
    private void Begin(MessageType type, int? callId)
    {
        serializer.ClearSerializationCache();
        _writer.Write((byte)type);
        if (callId != null)
            _writer.Write(callId.Value);
    }
}
