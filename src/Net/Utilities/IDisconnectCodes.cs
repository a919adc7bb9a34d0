/*
 * Marks a nested type that NetworkHelpers.ComputeHash must not count as a side of the protocol.
 */
namespace QuarnMobile.Network.Utilities;

public interface IDisconnectCodes;
