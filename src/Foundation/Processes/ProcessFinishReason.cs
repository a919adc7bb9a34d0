/*
 * Tells how a process ended, with Undefined as the default value.
 */
namespace QuarnMobile.Processes;

public enum ProcessFinishReason
{
    Undefined = 0,
    Succeeded = 1,
    Interrupted = 2,
    Exception = 3,
}
