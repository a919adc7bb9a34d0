using QuarnMobile.AsyncOperation;

namespace QuarnMobile.StoreReview;

public interface IDriver
{
    /// <summary>Lets the store ask the player for a review; ends when it is through, whatever the player did.</summary>
    IAsyncOperation Review();

    public sealed class ReviewFailedException(string errorCode) : Exception
    {
        public readonly string errorCode = errorCode;
    }
}
