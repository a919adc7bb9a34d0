namespace QuarnMobile.Network.Application;

/// <summary>The first byte of every message.</summary>
public enum MessageType : byte
{
    Rpc = 1,
    Result,
    BeginBatch,
    EndBatch,
    UnreliableRpc,
    ResultAck
}
