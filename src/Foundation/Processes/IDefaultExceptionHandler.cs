namespace QuarnMobile.Processes;

public interface IDefaultExceptionHandler
{
    void OnException(Exception exception);
}
