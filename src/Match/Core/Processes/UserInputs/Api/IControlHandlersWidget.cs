namespace Common.Core.Processes.UserInputs.Api;

public interface IControlHandlersWidget
{
    void SetLeftHanded(bool leftHanded);
}
