/*
 * Gives the numbers with which the server closes a player's connection, and turns a received
 * number back into a typed exception. The codes declared here join the three inherited ones,
 * NoError, ServerShutdown and InternalError, and Map pairs each of them with a factory. A new code
 * needs its constant, its exception class and its entry in Map.
 */
using QuarnMobile.Network.Application;

namespace Common.Players;

public partial interface IConnection
{
    public sealed class DisconnectCodes : BaseDisconnectCodes<DisconnectCodes>
    {
        /// <summary>
        /// Both ends must agree on these numbers, so an existing one must not be changed or reused.
        /// </summary>
        public static readonly Code Banned = 3;
        public static readonly Code Unbanned = 4;
        public static readonly Code LogInFromAnotherDevice = 5;
        public static readonly Code AccountAnonymized = 6;
        public static readonly Code NicknameChanged = 7;
        public static readonly Code UnbindExternalAuth = 8;
        public static readonly Code AccountWasRedirected = 9;
        public static readonly Code AccountRedirectionWasRemoved = 10;

        /// <summary>What each code means to the one who is told it.</summary>
        public static readonly IReadOnlyDictionary<byte, Func<BaseDisconnectException>> Map = new Dictionary<byte, Func<BaseDisconnectException>>
        {
            [NoError] = () => new NoErrorDisconnectException(),
            [ServerShutdown] = () => new ServerShutdownDisconnectException(),
            [InternalError] = () => new InternalErrorDisconnectException(),
            [Banned] = () => new BannedDisconnectException(),
            [Unbanned] = () => new UnbannedDisconnectException(),
            [LogInFromAnotherDevice] = () => new LogInFromAnotherDeviceDisconnectException(),
            [AccountAnonymized] = () => new AccountAnonymizedDisconnectException(),
            [NicknameChanged] = () => new NicknameChangedDisconnectException(),
            [UnbindExternalAuth] = () => new UnbindExternalAuthDisconnectException(),
            [AccountWasRedirected] = () => new AccountWasRedirectedDisconnectException(),
            [AccountRedirectionWasRemoved] = () => new AccountRedirectionWasRemovedDisconnectException()
        };

        /// <summary>
        /// The common base lets a caller catch every disconnect at once or a single cause by its
        /// type.
        /// </summary>
        public abstract class BaseDisconnectException : Exception;

        public sealed class NoErrorDisconnectException : BaseDisconnectException;

        public sealed class ServerShutdownDisconnectException : BaseDisconnectException;

        public sealed class InternalErrorDisconnectException : BaseDisconnectException;

        public sealed class BannedDisconnectException : BaseDisconnectException;

        public sealed class UnbannedDisconnectException : BaseDisconnectException;

        public sealed class LogInFromAnotherDeviceDisconnectException : BaseDisconnectException;

        public sealed class AccountAnonymizedDisconnectException : BaseDisconnectException;

        public sealed class NicknameChangedDisconnectException : BaseDisconnectException;

        public sealed class UnbindExternalAuthDisconnectException : BaseDisconnectException;

        public sealed class AccountWasRedirectedDisconnectException : BaseDisconnectException;

        public sealed class AccountRedirectionWasRemovedDisconnectException : BaseDisconnectException;

        /// <summary>For a code that is not declared here.</summary>
        public sealed class MissingDisconnectException : BaseDisconnectException
        {
            /// <summary>
            /// Keeps the number as a boxed byte, so a reader has to unbox it as byte: for code 42,
            /// Data["DisconnectCode"] is (byte)42, and a direct cast to int would throw.
            /// </summary>
            public MissingDisconnectException(byte code) => Data["DisconnectCode"] = code;
        }
    }
}
