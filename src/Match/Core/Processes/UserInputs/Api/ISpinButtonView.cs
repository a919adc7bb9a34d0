namespace Common.Core.Processes.UserInputs.Api;

public interface ISpinButtonView
{
    void SetVisible(bool visible);
}
