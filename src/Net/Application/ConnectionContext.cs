using QuarnMobile.Network.Monitoring;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Serialization.Binary;

namespace QuarnMobile.Network.Application;

/// <summary>What all connections of a program share.</summary>
public sealed record ConnectionContext(
    IClock clock,
    ITimer timer,
    Settings settings,
    Serializer serializer,
    IExceptionLogger exceptionLogger,
    IMonitor? monitor = null);
