using QuarnMobile.Network.Utilities;

namespace QuarnMobile.Network.Application;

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
