namespace QuarnMobile.Exceptions;

/// <summary>Stands for snapshots that were not taken from a real exception.</summary>
public sealed class UnknownException : Exception;
