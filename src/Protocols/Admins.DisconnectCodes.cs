/*
 * Gives the admin connection its disconnect codes and turns a received code into an exception. Map
 * is keyed by the byte code and holds factories, so a lookup followed by a call makes a fresh
 * exception rather than sharing one. A number without an entry is left to
 * MissingDisconnectException.
 */
using QuarnMobile.Network.Application;

namespace Common.Admins;

public partial interface IConnection
{
    public sealed class DisconnectCodes : BaseDisconnectCodes<DisconnectCodes>
    {
        /// <summary>
        /// Must stay above Map, whose initializer reads it as a key: static fields are initialized
        /// in textual order.
        /// </summary>
        public static readonly Code Kicked = 3;

        /// <summary>What each code means to the one who is told it.</summary>
        public static readonly IReadOnlyDictionary<byte, Func<BaseDisconnectException>> Map = new Dictionary<byte, Func<BaseDisconnectException>>
        {
            [NoError] = () => new NoErrorDisconnectException(),
            [ServerShutdown] = () => new ServerShutdownDisconnectException(),
            [InternalError] = () => new InternalErrorDisconnectException(),
            [Kicked] = () => new KickedDisconnectException()
        };

        public abstract class BaseDisconnectException : Exception;

        public sealed class NoErrorDisconnectException : BaseDisconnectException;

        public sealed class ServerShutdownDisconnectException : BaseDisconnectException;

        public sealed class InternalErrorDisconnectException : BaseDisconnectException;

        public sealed class KickedDisconnectException : BaseDisconnectException;

        /// <summary>For a code that is not declared here.</summary>
        public sealed class MissingDisconnectException : BaseDisconnectException
        {
            /// <summary>
            /// Keeps the unknown number in Exception.Data, where a handler can read it by this key.
            /// </summary>
            public MissingDisconnectException(byte code) => Data["DisconnectCode"] = code;
        }
    }
}
