/*
 * Runs the store's review prompt as one asynchronous operation. AndroidDriver requests a flow,
 * passes the reviewInfo it got to the launch, and turns an error code from either step into a
 * ReviewFailedException; DummyDriver merely invokes an optional callback.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;

namespace QuarnMobile.StoreReview.Drivers;

public interface IReviewManager
{
    IAsyncOperation<ReviewStep> RequestReviewFlow();
    IAsyncOperation<ReviewStep> LaunchReviewFlow(object? reviewInfo);
}

/// <param name="reviewInfo">What the request gives for the launch.</param>
public sealed record ReviewStep(ReviewErrorCode error = ReviewErrorCode.NoError, object? reviewInfo = null);

public enum ReviewErrorCode { NoError, ErrorRequestingFlow, ErrorLaunchingFlow, PlayStoreNotFound }

public sealed class AndroidDriver(IProcessor parallelProcessor, IReviewManager reviewManager) : IDriver
{
    private IAsyncOperation? _operation;

    /// <summary>
    /// One review at a time: a call during an unfinished one throws, and a later call replaces the
    /// finished operation.
    /// </summary>
    public IAsyncOperation Review() => _operation is { isFinished: false }
        ? throw new Exception("Review is already in progress")
        : _operation = parallelProcessor.StartAsyncOperation(ReviewProcess);

    private IEnumerator ReviewProcess()
    {
        var request = reviewManager.RequestReviewFlow();
        yield return Await(request);
        // Reached after a request that ended with NoError, since Await throws otherwise.
        yield return Await(reviewManager.LaunchReviewFlow(request.result.reviewInfo));
    }

    private static IEnumerator Await(IAsyncOperation<ReviewStep> step)
    {
        // Rethrows a failure of the operation itself first, so the error code is read from a step
        // that did deliver a result.
        yield return step.AwaitWithExceptionRethrow();
        if (step.result.error != ReviewErrorCode.NoError)
            throw new IDriver.ReviewFailedException(step.result.error.ToString());
    }
}

/// <summary>For a platform whose store has no prompt.</summary>
public sealed class DummyDriver(Action? reviewRequested = null) : IDriver
{
    public IAsyncOperation Review() => Operations.Of(() => reviewRequested?.Invoke());
}
