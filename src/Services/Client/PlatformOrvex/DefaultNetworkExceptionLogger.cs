/*
 * Passes each network exception on to the log as it is.
 */
using Orvex;
using QuarnMobile.Network.Utilities;

namespace Client.PlatformOrvex;

public sealed class DefaultNetworkExceptionLogger(Log log) : IExceptionLogger
{
    public void Log(Exception exception) => log.Exception(exception);
}
