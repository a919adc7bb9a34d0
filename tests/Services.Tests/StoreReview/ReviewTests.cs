/*
 * Tests the Android review driver, which first requests a review flow and then launches it. The
 * test class is the review manager: the request ends with the code a test sets, while the launch
 * is refused with ErrorLaunchingFlow. NoError at the first step therefore leads to the failure of
 * the second.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.StoreReview;
using QuarnMobile.StoreReview.Drivers;

namespace Services.Tests.StoreReview;

public sealed class ReviewTests : ServiceTest, IReviewManager
{
    private readonly AsyncOperation<ReviewStep> _request = new();

    [Theory]
    [InlineData(ReviewErrorCode.PlayStoreNotFound, "PlayStoreNotFound")]
    [InlineData(ReviewErrorCode.NoError, "ErrorLaunchingFlow")]
    public void ARefusalAtEitherStepIsNamedAndFreesTheDriver(ReviewErrorCode requestError, string code)
    {
        var driver = new AndroidDriver(processor, this);
        var review = driver.Review();
        // One review at a time: a second call throws while the first is open.
        Assert.Throws<Exception>(driver.Review);

        _request.SetResult(new ReviewStep(requestError));
        Wait(.1);

        Assert.Equal(code, Assert.IsType<IDriver.ReviewFailedException>(review.exception).errorCode);
        Assert.NotSame(review, driver.Review());
    }

    IAsyncOperation<ReviewStep> IReviewManager.RequestReviewFlow() => _request;

    IAsyncOperation<ReviewStep> IReviewManager.LaunchReviewFlow(object? reviewInfo) => Operations.Of(() => new ReviewStep(ReviewErrorCode.ErrorLaunchingFlow));
}
