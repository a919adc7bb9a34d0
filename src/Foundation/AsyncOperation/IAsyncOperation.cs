namespace QuarnMobile.AsyncOperation;

public interface IAsyncOperation
{
    bool isFinished { get; }
    bool isFailed { get; }
    Exception? exception { get; }
}

public interface IAsyncOperation<out T> : IAsyncOperation
{
    /// <summary>The default value until the operation has finished successfully.</summary>
    T result { get; }
}
