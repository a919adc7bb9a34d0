namespace QuarnMobile.Network.Application.Protocol.Request;

/// <summary>Questions that are each asked and answered on a connection of their own.</summary>
public interface IRpcRequestProtocol;

public interface IRpcRequestProtocol<TCaller, TExecutor> : IRpcRequestProtocol
    where TCaller : IRpcRequestCaller
    where TExecutor : IRpcRequestExecutor;

public interface IRpcRequestCaller;

public interface IRpcRequestExecutor;
