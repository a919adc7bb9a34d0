namespace Common.Core.Processes.UserInputs.Api;

public interface IApplicationPauseInputListener
{
    event Action<bool>? onApplicationPause;
}
