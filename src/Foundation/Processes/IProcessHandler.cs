namespace QuarnMobile.Processes;

public interface IProcessHandler : IStackProvider
{
    ProcessState state { get; }
    ProcessFinishReason finishReason { get; }
    Exception? exception { get; }

    void Interrupt();
}
