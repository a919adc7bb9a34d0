namespace QuarnMobile.AsyncOperation;

/// <summary>Operations that have ended already.</summary>
public static class Operations
{
    /// <summary>Runs the action now; what it throws fails the operation.</summary>
    public static IAsyncOperation Of(Action action) => Of(() =>
    {
        action();
        return true;
    });

    /// <inheritdoc cref="Of(Action)"/>
    public static IAsyncOperation<T> Of<T>(Func<T> getResult)
    {
        var operation = new AsyncOperation<T>();
        try
        {
            operation.SetResult(getResult());
        }
        catch (Exception exception)
        {
            operation.SetException(exception);
        }
        return operation;
    }
}
