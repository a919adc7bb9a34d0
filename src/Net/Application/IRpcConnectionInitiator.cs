namespace QuarnMobile.Network.Application;

/// <summary>The client's side of a connection protocol; each procedure returns an <see cref="IConnectOperation"/>.</summary>
public interface IRpcConnectionInitiator;
