namespace QuarnMobile.Processes.Internal;

internal interface IProcessorForHandler
{
    void InterruptProcess(Process process);
}
