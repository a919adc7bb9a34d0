namespace QuarnMobile.Network.Utilities;

public sealed class InternetCheckFailedException(Exception innerException) : Exception("internet checking failed", innerException);
