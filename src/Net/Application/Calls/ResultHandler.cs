namespace QuarnMobile.Network.Application.Calls;

using AsyncOperation = AsyncOperation.AsyncOperation;

/// <summary>A sent result that waits for the word that it has arrived.</summary>
internal sealed record ResultHandler(TimeSpan timestamp, AsyncOperation operation);
