namespace Common.Core.Components.InputsCapture;

public interface IEvents
{
    /// <summary>The owner must stop and release the controls, keeping what it has done so far.</summary>
    event Action<IHandler>? onInputStopped;

    /// <summary>The owner must abandon its gesture and release the controls.</summary>
    event Action<IHandler>? onInputReset;
}
