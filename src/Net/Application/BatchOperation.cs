using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Network.Application;

/// <summary>Finishes with the last of its calls and fails when one of them has failed.</summary>
internal sealed class BatchOperation(IAsyncOperation[] calls) : IAsyncOperation
{
    private readonly IAsyncOperation[] _calls = calls;
    private Exception? _exception;

    public bool isFinished => _calls.All(call => call.isFinished);
    public bool isFailed => isFinished && _calls.Any(call => call.isFailed);
    public Exception? exception =>
        isFailed ? _exception ??= new Exception("Batch execution failed", _calls.First(call => call.isFailed).exception) : null;
}
