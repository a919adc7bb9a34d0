namespace QuarnMobile.Network.Application;

/// <summary>The ways to open a connection of one kind. It nests the kind's disconnect codes beside its two sides.</summary>
public interface IRpcConnectionProtocol;

public interface IRpcConnectionProtocol<TInitiator, TAcceptor> : IRpcConnectionProtocol
    where TInitiator : IRpcConnectionInitiator
    where TAcceptor : IRpcConnectionAcceptor;
