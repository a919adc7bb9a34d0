namespace Common.Core.Components.InputsCapture;

/// <summary>Held by a gesture of the local player.</summary>
public sealed class RealInputHandler : IHandler;
