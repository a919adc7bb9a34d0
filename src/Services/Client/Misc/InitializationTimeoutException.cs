/*
 * Ends a connection attempt whose wait brought neither a player nor another cause.
 */
namespace Client.Misc;

public sealed class InitializationTimeoutException() : Exception("Initialization timeout");
