namespace QuarnMobile.Network.Application;

/// <summary>The server's side of a connection protocol; each procedure takes the new <see cref="IRpcConnection"/> first.</summary>
public interface IRpcConnectionAcceptor;
