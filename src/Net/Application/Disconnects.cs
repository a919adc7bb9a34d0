using QuarnMobile.Network.Transport;
using QuarnMobile.Network.Utilities;

namespace QuarnMobile.Network.Application;

public abstract class BaseDisconnectData;

public sealed class DisconnectWithCode(byte code, ArraySegment<byte> payload) : BaseDisconnectData
{
    public readonly byte code = code;
    public readonly ArraySegment<byte> payload = payload;
}

public sealed class DisconnectWithException(Exception exception) : BaseDisconnectData
{
    public readonly Exception exception = exception;
}

/// <summary>The first byte of what a connection tells the other side at its end.</summary>
internal enum DisconnectReason : byte
{
    Unknown,
    DisconnectCalled,
    InternalError
}

/// <summary>What a connection tells the other side at its end: a code with the caller's data, or that it failed.</summary>
internal static class DisconnectPayload
{
    private const byte DisconnectCalled = (byte)DisconnectReason.DisconnectCalled;
    private const byte InternalError = (byte)DisconnectReason.InternalError;

    public static byte[] Write(BaseDisconnectData data) =>
        data is DisconnectWithCode called ? [DisconnectCalled, called.code, .. called.payload] : [InternalError];

    public static BaseDisconnectData Read(byte[] payload) => payload switch
    {
        [DisconnectCalled, var code, ..] => new DisconnectWithCode(code, new ArraySegment<byte>(payload)[2..]),
        [] or [DisconnectCalled] or [InternalError, ..] => new DisconnectWithException(new RemoteInternalErrorException()),
        _ => new DisconnectWithException(new UnknownDisconnectException())
    };
}

/// <summary>Base of a list of disconnect codes; <typeparamref name="T"/> is the list itself.</summary>
public abstract class DisconnectCodesDeclaration<T> : IDisconnectCodes
{
    public sealed class Code : ICode, IEquatable<ICode>
    {
        private static readonly HashSet<byte> _values = [];

        private readonly byte _value;

        public Code(byte value)
        {
            if (!_values.Add(value))
                throw new DuplicatedDisconnectCodeException(value);
            _value = value;
        }

        public byte value => _value;

        public static implicit operator byte(Code code) => code._value;

        /// <summary>Declares the code, so each value converts only once.</summary>
        public static implicit operator Code(byte value) => new(value);

        public bool Equals(ICode? other) => other is Code code && code._value == _value;

        public override bool Equals(object? obj) => Equals(obj as ICode);

        public override int GetHashCode() => typeof(T).GetHashCode() ^ _value.GetHashCode();
    }
}

/// <summary>The codes that every kind of connection shares. A kind's own codes go on from 3.</summary>
public abstract class BaseDisconnectCodes<T> : DisconnectCodesDeclaration<T>
{
    public static readonly Code NoError = 0;
    public static readonly Code ServerShutdown = 1;
    public static readonly Code InternalError = 2;
}

public sealed class DefaultDisconnectCodes : BaseDisconnectCodes<DefaultDisconnectCodes>;
