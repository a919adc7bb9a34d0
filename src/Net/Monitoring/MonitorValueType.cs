/*
 * Names the quantities reported through IMonitor, from transport traffic and address families up
 * to calls, results and batches.
 */
namespace QuarnMobile.Network.Monitoring;

/// <summary>
/// The members have no explicit numbers, so inserting or moving one shifts the values of those
/// after it.
/// </summary>
public enum MonitorValueType
{
    TransportConnectionsCount,
    IPv4ConnectionsCount,
    IPv6ConnectionsCount,
    OtherAddressFamilyConnectionsCount,
    TransportBytesReceived,
    TransportBytesSent,
    TransportPacketsSent,
    TransportPacketsReceived,
    TransportPacketLoss,
    TransportPacketLossPercent,
    ExceededClientsCount,
    DroppedClientsCount,
    PingMessagesCount,
    TimedOutResultCount,
    ExpiredResultsReceivedCount,
    ExpiredResultAcksReceivedCount,
    BatchesBegun,
    BatchesEnded,
    VoidProcedureCallsCount,
    ProcedureWithResultCallsCount,
    ResultsCount,
    RemoteErrorsCount,
    HighLevelConnectionsCount,
    HighLevelConnectionsEver,
    ResultWaitingTimeouts
}
