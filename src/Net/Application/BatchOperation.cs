using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Network.Application;

/// <summary>Finishes with the last of its calls and fails when one of them has failed.</summary>
internal sealed class BatchOperation(IAsyncOperation[] calls) : IAsyncOperation
{
    private Exception? _exception;

    public bool isFinished => calls.All(call => call.isFinished);
    public bool isFailed => isFinished && calls.Any(call => call.isFailed);
    public Exception? exception =>
        isFailed ? _exception ??= new Exception("Batch execution failed", calls.First(call => call.isFailed).exception) : null;
}
