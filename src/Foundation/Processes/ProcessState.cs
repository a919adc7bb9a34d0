/*
 * Marks the stages of a process, from waiting to finished.
 */
namespace QuarnMobile.Processes;

public enum ProcessState
{
    WaitUntilStarted = 0,
    Started = 1,
    Finished = 2,
}
