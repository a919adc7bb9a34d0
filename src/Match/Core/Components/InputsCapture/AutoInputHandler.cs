namespace Common.Core.Components.InputsCapture;

/// <summary>Held by what moves the cue by itself, and lost to anyone who asks.</summary>
public sealed class AutoInputHandler : IHandler;
