/*
 * Lets a consumer read a result without being able to set it.
 */
namespace QuarnMobile.AsyncOperation;

public interface IAsyncResult<out T>
{
    T Get();
}
