/*
 * Extends the base disconnect codes with the ones for matches and turns a received code into a
 * typed exception. Map holds a factory per known code, so each lookup result creates a fresh
 * exception and no stack trace is shared. MissingDisconnectException stays out of Map because it
 * needs the code itself.
 */
using QuarnMobile.Network.Application;

namespace Common.Matches;

public partial interface IConnection
{
    public sealed class DisconnectCodes : BaseDisconnectCodes<DisconnectCodes>
    {
        /// <summary>
        /// Static fields are initialised in textual order, so these codes must stay above Map;
        /// below it, they would still hold default values while the dictionary is being built. A
        /// new code also needs its own entry there.
        /// </summary>
        public static readonly Code LogInFromAnotherDevice = 3;
        public static readonly Code SuccessMatchFinish = 4;
        public static readonly Code FailedMatchFinish = 5;

        /// <summary>What each code means to the one who is told it.</summary>
        public static readonly IReadOnlyDictionary<byte, Func<BaseDisconnectException>> Map = new Dictionary<byte, Func<BaseDisconnectException>>
        {
            [NoError] = () => new NoErrorDisconnectException(),
            [ServerShutdown] = () => new ServerShutdownDisconnectException(),
            [InternalError] = () => new InternalErrorDisconnectException(),
            [LogInFromAnotherDevice] = () => new LogInFromAnotherDeviceDisconnectException(),
            [SuccessMatchFinish] = () => new SuccessMatchFinishDisconnectException(),
            [FailedMatchFinish] = () => new FailedMatchFinishDisconnectException()
        };

        public abstract class BaseDisconnectException : Exception;

        public sealed class NoErrorDisconnectException : BaseDisconnectException;

        public sealed class ServerShutdownDisconnectException : BaseDisconnectException;

        public sealed class InternalErrorDisconnectException : BaseDisconnectException;

        public sealed class LogInFromAnotherDeviceDisconnectException : BaseDisconnectException;

        public sealed class SuccessMatchFinishDisconnectException : BaseDisconnectException;

        public sealed class FailedMatchFinishDisconnectException : BaseDisconnectException;

        /// <summary>For a code that is not declared here.</summary>
        public sealed class MissingDisconnectException : BaseDisconnectException
        {
            /// <summary>
            /// Keeps the number for logs: code 9 is stored as a boxed byte, so it must be unboxed
            /// as byte, not int.
            /// </summary>
            public MissingDisconnectException(byte code) => Data["DisconnectCode"] = code;
        }
    }
}
